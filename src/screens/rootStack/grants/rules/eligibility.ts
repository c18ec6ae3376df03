import type { GrantSituation } from '@/data/grants';
import { PacPerkTarget } from '@/graphql/schema';
import { isDateExpired, isDateTooEarly } from '@/shared/format';

import { isKnown } from './amounts';
import { getEligibleChildren, getOwnSegment } from './beneficiaries';

/** Nothing can be said of a situation whose grant could not be read. */
export const isRead = (situation: { perk?: unknown }) => situation.perk != null;

export const isWithinDates = ({ perk }: GrantSituation, now: number) =>
  !isDateTooEarly(perk.startDate, now) && !isDateExpired(perk.endDate, now);

const isForHome = ({ perk }: GrantSituation) => perk.target === PacPerkTarget.Home;

export const qualifies = (situation: GrantSituation) =>
  isForHome(situation)
    ? getOwnSegment(situation.perHome?.eligibleSegments) !== undefined
    : (getEligibleChildren(situation) ?? []).length > 0;

/** What the user can ask for now. */
export const getEligibleSituations = <Situation extends GrantSituation>(
  situations: readonly Situation[],
  now: number,
) => situations.filter((situation) => qualifies(situation) && isWithinDates(situation, now));

/** What others get; dates play no part, as nobody could ask for it anyway. */
export const getIneligibleSituations = <Situation extends GrantSituation>(
  situations: readonly Situation[],
) =>
  situations.filter(
    (situation) =>
      isKnown(situation) &&
      !qualifies(situation) &&
      (isForHome(situation) || situation.perChild?.children),
  );
