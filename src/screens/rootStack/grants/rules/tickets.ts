import type { GrantSituation } from '@/data/grants';
import type { I18n } from '@/i18n';

import { getEligibleChildren, isForChildren } from './beneficiaries';

/** Without a limit per user, warn when the shared stock is down to this number. */
const FEW_TICKETS = 5;

/** Tickets left for the household, or for each eligible child. */
export function getRemainingTickets(situation: GrantSituation): number[] | undefined {
  const remaining = situation.perk.utilisation?.remainingAmount;
  if (!isForChildren(situation)) return remaining?.slice(0, 1).map(({ value }) => value ?? 0);
  const ids = (getEligibleChildren(situation) ?? []).map(({ child }) => child.rightsOwner?.id);
  return remaining?.filter(({ key }) => ids.includes(key ?? '')).map(({ value }) => value ?? 0);
}

export const isOutOfStock = ({ perk }: GrantSituation) => perk.remainingStock === 0;

/** Whether the shared stock or the user's own allowance is used up. */
export function isTicketingOrEventOutOfStock(situation: GrantSituation): boolean {
  if (isOutOfStock(situation)) return true;
  const tickets = getRemainingTickets(situation);
  if (!tickets) return false;
  return isForChildren(situation) ? tickets.every((count) => count === 0) : tickets[0] === 0;
}

function isSoonOutOfStock(situation: GrantSituation): boolean {
  const { maxQuantity, remainingStock, stockLimit } = situation.perk;
  if (!stockLimit || !remainingStock) return false;
  if (!maxQuantity) return remainingStock <= FEW_TICKETS;
  const allowance = (getRemainingTickets(situation) ?? []).reduce((sum, count) => sum + count, 0);
  return allowance > remainingStock;
}

/** The size of the shared stock, if it may be too small for the user. */
export function getStockWarning(i18n: I18n, situation: GrantSituation): string | undefined {
  if (!isSoonOutOfStock(situation)) return undefined;
  const value = situation.perk.remainingStock ?? 0;
  if (isForChildren(situation)) {
    return value === 1
      ? i18n.t('mySubventionsDetailScreen.soonOutOfStockBadgeTextForChildren', { value })
      : i18n.t('mySubventionsDetailScreen.soonOutOfStockBadgesTextForChildren', { value });
  }
  return value === 1
    ? i18n.t('mySubventionsDetailScreen.soonOutOfStockBadgeText', { value })
    : i18n.t('mySubventionsDetailScreen.soonOutOfStockBadgesText', { value });
}
