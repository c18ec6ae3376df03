import type { GrantSituation } from '@/data/grants';
import { PacPerkTarget } from '@/graphql/schema';
import { isDateExpired, isDateTooEarly } from '@/shared/format';

import { isKnown } from './amounts';
import { getEligibleChildren, getOwnSegment } from './beneficiaries';

/** False if the situation's grant could not be read. */
export const isRead = (situation: { perk?: unknown }) => situation.perk != null;

export const isWithinDates = ({ perk }: GrantSituation, now: number) =>
  !isDateTooEarly(perk.startDate, now) && !isDateExpired(perk.endDate, now);

const isForHome = ({ perk }: GrantSituation) => perk.target === PacPerkTarget.Home;

export const qualifies = (situation: GrantSituation) =>
  isForHome(situation)
    ? getOwnSegment(situation.perHome?.eligibleSegments) !== undefined
    : (getEligibleChildren(situation) ?? []).length > 0;

/** Grants for the user that are open today. */
export const getEligibleSituations = <Situation extends GrantSituation>(
  situations: readonly Situation[],
  now: number,
) => situations.filter((situation) => qualifies(situation) && isWithinDates(situation, now));

/** Grants for others only. Dates don't matter, as the user can't request them anyway. */
export const getIneligibleSituations = <Situation extends GrantSituation>(
  situations: readonly Situation[],
) =>
  situations.filter(
    (situation) =>
      isKnown(situation) &&
      !qualifies(situation) &&
      (isForHome(situation) || situation.perChild?.children),
  );
