/*
 * Works out who may use a grant, which segments apply to them and how much of it is left.
 * Eligibility hangs on a complete profile, then on a child's age or a segment's list of people.
 * Usage is added up from the requests in the ledger each time it is asked for, so nothing here
 * stores a counter or changes state. Cancelled or otherwise dead requests, as judged by `isLive`,
 * are listed but take nothing from the grant.
 */
import type { Account } from '../../ledger/account.ts';
import type { Ledger } from '../../ledger/orders.ts';
import { childrenOf, type Child } from '../family/children.ts';
import { completionOf } from '../profile/answers.ts';
import { perksOf, type Perk, type Segment } from './perks/index.ts';
import { isLive, requestsOf, type Request } from './requests.ts';

/** Reported as remaining when a grant has no limit. */
const unlimitedTickets = 9_999;

export const isTicketGrant = ({ type }: Perk) => type === 'TICKETING' || type === 'EVENT';

/**
 * The number is the 1-based position in `perk.segments`, so it survives filtering. `segment` must
 * be the same object as in that array, because `indexOf` compares by reference.
 */
export const segmentId = (perk: Perk, segment: Segment) =>
  `${perk.id}-segment-${perk.segments.indexOf(segment) + 1}`;

/** Employees are not eligible for grants until their profile is complete. */
const isComplete = (ledger: Ledger, { personId }: Account, organizationId: string) =>
  completionOf(ledger, personId, organizationId) === 100;

function ageOf({ birthdate }: Child, now: number): number {
  const [born, today] = [new Date(`${birthdate}T00:00`), new Date(now)];
  // Weighting months by 31 keeps dates in calendar order: 31 January gives 31 and 1 February gives
  // 32. For a birth on 10 March 2015, 9 March 2024 gives 71 against 72, so the age is still 8.
  const hadBirthday =
    today.getMonth() * 31 + today.getDate() >= born.getMonth() * 31 + born.getDate();
  return today.getFullYear() - born.getFullYear() - (hadBirthday ? 0 : 1);
}

/** The children on record at the employer, each with the segments that apply to them. */
export function childrenFor(ledger: Ledger, account: Account, perk: Perk, organizationId: string) {
  return childrenOf(ledger, account.personId)
    .filter((child) => child.organizationId === organizationId)
    .map((child) => {
      const age = ageOf(child, ledger.now());
      // Both ends of `ages` are inclusive, and a segment without `ages` fits any child.
      const segments = perk.segments.filter(
        ({ ages: [first, last] = [0, Infinity] }) => age >= first && age <= last,
      );
      // With an incomplete profile the child stays in the list without segments, so
      // `utilisationOf` still finds an owner for it.
      return { child, segments: isComplete(ledger, account, organizationId) ? segments : [] };
    });
}

export const segmentsFor = (
  ledger: Ledger,
  account: Account,
  perk: Perk,
  organizationId: string,
) =>
  isComplete(ledger, account, organizationId)
    ? perk.segments.filter(({ people }) => !people || people.includes(account.personId))
    : [];

/**
 * Rounds to cents, since adding fractions such as 0.1 and 0.2 leaves a floating-point remainder.
 */
const total = (requests: readonly Request[], valueOf: (request: Request) => number) =>
  Math.round(requests.reduce((sum, request) => sum + valueOf(request), 0) * 100) / 100;

const quantityOf = ({ quantity = 0 }: Request) => quantity;

/** Tickets left for all employees; null if there is no limit. */
export function remainingStock(ledger: Ledger, { id, stock, taken = 0 }: Perk): number | null {
  if (stock === undefined) return null;
  // Stock is shared, so the requests of every account count, not just the current user's.
  const requests = [...ledger.accounts.keys()]
    .flatMap((personId) => requestsOf(ledger, personId))
    .filter((request) => request.perkId === id && isLive(request));
  return Math.max(0, stock - taken - total(requests, quantityOf));
}

/** What a request takes from the grant, in euros. */
function consumedBy(perk: Perk, request: Request): number {
  const share = perk.segments[0]?.reimbursement?.percentage ?? 1;
  // A known refund wins, even when it is 0. Otherwise 80 euros at a percentage of 0.5 consumes 40.
  return request.refundEuros ?? (request.euros ?? 0) * share;
}

/** The user's requests for a grant, and what is left for the household or for each child. */
export function utilisationOf(
  ledger: Ledger,
  account: Account,
  perk: Perk,
  organizationId: string,
) {
  const requests = requestsOf(ledger, account.personId).filter(({ perkId }) => perkId === perk.id);
  const liveRequests = requests.filter(isLive);
  // Outside child grants the single `undefined` owner matches requests that have no `childId`, and
  // its key becomes the person's id.
  const owners =
    perk.target === 'CHILD'
      ? childrenFor(ledger, account, perk, organizationId).map(({ child }) => child.id)
      : [undefined];
  const perOwner = (valueOf: (requests: Request[]) => number) =>
    owners.map((childId) => ({
      key: childId ?? account.personId,
      value: valueOf(liveRequests.filter((request) => request.childId === childId)),
    }));
  // The maximum applies per owner: two children with a maximum of 4 can have 4 tickets each.
  const tickets = perk.maxQuantity ?? unlimitedTickets;
  return {
    requests,
    remaining: isTicketGrant(perk)
      ? perOwner((requests) => Math.max(0, tickets - total(requests, quantityOf)))
      : [],
    consumed: perOwner((requests) => total(requests, (request) => consumedBy(perk, request))),
  };
}

export const findPerk = (ledger: Ledger, organizationId: string, perkId: string) =>
  perksOf(ledger, organizationId).find(({ id }) => id === perkId);
