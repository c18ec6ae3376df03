import type { GrantChild, GrantSituation } from '@/data/grants';
import { PacPerkTarget } from '@/graphql/schema';

type Segments<Segment> = readonly Segment[] | null | undefined;

/** Undefined if there are several: the employer has to resolve the conflict first. */
export const getApplicableSegment = <Segment>(segments: Segments<Segment>): Segment | undefined =>
  segments?.length === 1 ? segments[0] : undefined;

type Targeted = { perk: { target: PacPerkTarget | null } };

export const isForChildren = ({ perk }: Targeted) => perk.target === PacPerkTarget.Child;

export type EligibleChild = {
  child: GrantChild;
  /** Index among all children, including ineligible ones. */
  childIndex: number;
};

/** Undefined if the gateway returned no data on children. */
export const getEligibleChildren = ({ perChild }: GrantSituation): EligibleChild[] | undefined =>
  perChild?.children
    ?.map((child, childIndex) => ({ child, childIndex }))
    .filter(({ child }) => getApplicableSegment(child.eligibleSegments));

type Child<Segment> = {
  rightsOwner?: { id?: string } | null;
  eligibleSegments?: Segments<Segment>;
};

/** The segment that applies to a request, and the index of its child. */
export function getSituationSegmentAndChildIndex<Segment>(
  situation: Targeted & {
    perHome?: { eligibleSegments?: Segments<Segment> } | null;
    perChild?: { children?: readonly Child<Segment>[] | null } | null;
  },
  roUuid: string | null | undefined,
) {
  const { perHome, perChild } = situation;
  const childIndex = perChild?.children?.findIndex(({ rightsOwner }) => rightsOwner?.id === roUuid);
  const child = isForChildren(situation) && perChild?.children?.[childIndex ?? -1];
  return {
    segment: getApplicableSegment(child ? child.eligibleSegments : perHome?.eligibleSegments),
    childIndex,
  };
}

/** Undefined for a household's grant. */
export const getChildNameFromUtilisation = (
  situation: GrantSituation,
  { roUuid }: { roUuid?: string | null },
) =>
  isForChildren(situation)
    ? situation.perChild?.children?.find(({ rightsOwner }) => rightsOwner?.id === roUuid)
        ?.rightsOwner?.firstname
    : undefined;
