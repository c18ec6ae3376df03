import type { ProposalResult, ProposalsResponse } from '@/data/purchase';
import { isPositive, type Money } from '@/shared/format';

type MaybeMoney = Money | null | undefined;

export type Bounds = { minPrice?: MaybeMoney; maxPrice?: MaybeMoney };

const MAX_DIGITS = 4;

/** The amount after a key press. Accepts whole numbers from 1 to 9999 and ignores anything else. */
export function typeAmount(current: string, typed: string): string {
  const text = typed.replace(/\D$/, '');
  const isLeadingZero = current === '' && text === '0';
  const isTooLong = text.length > MAX_DIGITS && text.length > current.length;
  return isLeadingZero || isTooLong ? current : text;
}

export const isBelow = (value: string, bound: MaybeMoney) =>
  Boolean(bound?.value) && Number(value) < Number(bound?.value);
export const isAbove = (value: string, bound: MaybeMoney) =>
  Boolean(bound?.value) && Number(value) > Number(bound?.value);

/** Amounts out of bounds are refused without asking the gateway. */
export const isInBounds = (value: string, { minPrice, maxPrice }: Bounds): boolean =>
  isPositive({ value }) && !isBelow(value, minPrice) && !isAbove(value, maxPrice);

/** The offer for exactly this amount, if any. Other proposals are only the nearest amounts. */
export function getOffer(response: ProposalsResponse | undefined): ProposalResult | undefined {
  const [first, ...others] = response?.proposals ?? [];
  return first?.cardCombinationType === 'EQUAL' && others.length === 0 ? first : undefined;
}

export type Suggestions = { inferiorAmount?: MaybeMoney; superiorAmount?: MaybeMoney };

/** The nearest available amounts if this one is not available. */
export function getSuggestions(
  value: string,
  bounds: Bounds,
  response: ProposalsResponse | undefined,
): Suggestions {
  if (!isPositive({ value })) return {};
  if (isAbove(value, bounds.maxPrice)) return { inferiorAmount: bounds.maxPrice };
  if (isBelow(value, bounds.minPrice)) return { superiorAmount: bounds.minPrice };
  if (getOffer(response)) return {};

  const [first, second] = response?.proposals ?? [];
  if (first?.cardCombinationType === 'CEIL') return { superiorAmount: first.totalFacialAmount };
  return {
    inferiorAmount:
      second || first?.cardCombinationType === 'FLOOR' ? first?.totalFacialAmount : undefined,
    superiorAmount: second?.totalFacialAmount,
  };
}
