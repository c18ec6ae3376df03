import type { GrantSituation } from '@/data/grants';
import { PacPerkTarget } from '@/graphql/schema';
import { isDateExpired, isDateTooEarly } from '@/shared/format';

import { hasCompleteData } from './amounts';
import { getApplicableSegment, getEligibleChildren } from './beneficiaries';

/** False if the grant itself could not be read. */
export const hasPerk = (situation: { perk?: unknown }) => situation.perk != null;

export const isWithinDates = ({ perk }: GrantSituation, now: number) =>
  !isDateTooEarly(perk.startDate, now) && !isDateExpired(perk.endDate, now);

const isForHome = ({ perk }: GrantSituation) => perk.target === PacPerkTarget.Home;

export const isEligible = (situation: GrantSituation) =>
  isForHome(situation)
    ? getApplicableSegment(situation.perHome?.eligibleSegments) !== undefined
    : (getEligibleChildren(situation) ?? []).length > 0;

/** Grants that the user is eligible for and that are open now. */
export const getEligibleSituations = <Situation extends GrantSituation>(
  situations: readonly Situation[],
  now: number,
) => situations.filter((situation) => isEligible(situation) && isWithinDates(situation, now));

/** Grants that the user isn't eligible for, whether open or not. */
export const getIneligibleSituations = <Situation extends GrantSituation>(
  situations: readonly Situation[],
) =>
  situations.filter(
    (situation) =>
      hasCompleteData(situation) &&
      !isEligible(situation) &&
      (isForHome(situation) || situation.perChild?.children),
  );
