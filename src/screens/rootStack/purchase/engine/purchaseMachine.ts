import type { PurchaseRequest } from '@/core/records';
import type { PurchaseInProgress } from '@/data/purchase/AsyncPurchaseContext';
import { UpsellStatus } from '@/data/purchase/UpsellStatus';
import { CartStatus } from '@/graphql/schema';

export type Purchase = PurchaseInProgress & { purchaseRequest: PurchaseRequest };

export type FailureStatus = Extract<UpsellStatus, `FAILED${string}` | 'FUND_UNAVAILABLE'>;

type RunningPurchase = {
  purchase: Purchase;
  /** The request has ended, whether its answer arrived or was lost on the way. */
  isAnswered: boolean;
  /** The gateway has taken the order: its verdict will come, however late. */
  isKnown: boolean;
  /** How often the gateway has said that it knows no such order. */
  denials: number;
  /** How often the gateway could not be asked. */
  silences: number;
  /** The bank's page, while the user has a payment to confirm there. */
  redirectionUrl?: string;
};

/** The app has one purchase at a time: a running one, or the last one that ended. */
export type PurchaseState = {
  status: UpsellStatus;
  running?: RunningPurchase;
  endedId?: string;
};

export type StatusAnswer = { status?: CartStatus | null; errorCode?: number | null };

export type PurchaseEvent =
  | { type: 'started'; purchase: Purchase }
  | { type: 'restored'; purchase: Purchase; redirectionUrl?: string }
  /** The request has ended without a verdict, which the order's status will tell. */
  | { type: 'sent'; id: string; isAccepted: boolean }
  | { type: 'pageWanted'; id: string; redirectionUrl: string }
  | { type: 'pageLeft' }
  | { type: 'paid'; id: string }
  | { type: 'refused'; id: string; status: FailureStatus }
  | { type: 'statusTold'; id: string; answer: StatusAnswer }
  | { type: 'statusMissed'; id: string }
  /** The user has had time to enjoy the success. */
  | { type: 'successSeen'; id: string }
  | { type: 'userLeft' };

export type PurchaseEffect =
  | { type: 'order' | 'pay' | 'follow' | 'complete'; purchase: Purchase }
  | { type: 'remember'; purchase: Purchase; redirectionUrl?: string }
  | { type: 'end'; purchase: Purchase; status: FailureStatus | 'SUCCESS' }
  | { type: 'showPurchases' };

type Step = [state: PurchaseState, ...effects: PurchaseEffect[]];

export const initialPurchaseState: PurchaseState = { status: UpsellStatus.CONFIRM };

/** An order that the gateway has denied so often never reached it. */
export const MOST_DENIALS = 5;
/**
 * Five minutes of asking a gateway that cannot be reached. They are counted in questions: while the
 * phone sleeps, time passes and nobody asks.
 */
export const MOST_SILENCES = 150;

export const idOf = ({ purchaseRequest }: Purchase): string => purchaseRequest.id;

/** A card part of "0" is none: the wallet pays alone. */
export const needsCard = ({ upsellAmount }: PurchaseInProgress): boolean =>
  Boolean(Number(upsellAmount?.value ?? 0));

/** Where the purchase stands after an event, and what the app has to do about it. */
export function step(state: PurchaseState, event: PurchaseEvent): Step {
  switch (event.type) {
    case 'started':
      return start(state, event.purchase);
    case 'restored':
      return restore(state, event.purchase, event.redirectionUrl);
    case 'successSeen':
      if (state.running || state.endedId !== event.id) return [state];
      return [{ ...state, status: UpsellStatus.CONFIRM }, { type: 'showPurchases' }];
    case 'userLeft':
      return [initialPurchaseState];
    default:
      return state.running ? goOn(state, state.running, event) : [state];
  }
}

const begin = (purchase: Purchase): RunningPurchase => ({
  purchase,
  isAnswered: false,
  isKnown: false,
  denials: 0,
  silences: 0,
});

function start(state: PurchaseState, purchase: Purchase): Step {
  if (state.running || state.endedId === idOf(purchase)) return [state];
  const running = begin(purchase);
  const follow = { type: 'follow', purchase } as const;
  return needsCard(purchase)
    ? [{ status: UpsellStatus.TOKEN_REQUEST, running }, { type: 'pay', purchase }, follow]
    : [{ status: UpsellStatus.PENDING, running }, { type: 'order', purchase }, follow];
}

function restore(state: PurchaseState, purchase: Purchase, redirectionUrl?: string): Step {
  if (state.running) return [state];
  const isKnown = redirectionUrl !== undefined;
  const status = isKnown ? UpsellStatus.THREE_DS : UpsellStatus.PENDING;
  const running = { ...begin(purchase), isAnswered: true, isKnown, redirectionUrl };
  return [
    { status, running },
    { type: 'follow', purchase },
  ];
}

type RunningEvent = Exclude<
  PurchaseEvent,
  { type: 'started' | 'restored' | 'successSeen' | 'userLeft' }
>;

function goOn(state: PurchaseState, running: RunningPurchase, event: RunningEvent): Step {
  const { purchase } = running;
  const { PENDING, THREE_DS } = UpsellStatus;
  // What is told of another order says nothing about this one.
  if ('id' in event && event.id !== idOf(purchase)) return [state];

  switch (event.type) {
    case 'sent': {
      const isKnown = running.isKnown || event.isAccepted;
      return [{ status: PENDING, running: { ...running, isAnswered: true, isKnown } }];
    }
    case 'pageWanted': {
      const { redirectionUrl } = event;
      const known = { ...running, isAnswered: true, isKnown: true, redirectionUrl };
      return [
        { status: THREE_DS, running: known },
        { type: 'remember', purchase, redirectionUrl },
      ];
    }
    case 'pageLeft':
      return [
        { status: PENDING, running: { ...running, redirectionUrl: undefined } },
        { type: 'remember', purchase },
      ];
    case 'paid':
      return end(purchase, UpsellStatus.SUCCESS);
    case 'refused':
      return end(purchase, event.status);
    case 'statusTold':
      return judge(state, running, event.answer);
    case 'statusMissed': {
      const silences = running.silences + 1;
      const isLost = !running.isKnown && silences >= MOST_SILENCES;
      return isLost
        ? end(purchase, UpsellStatus.FAILED)
        : [{ ...state, running: { ...running, silences } }];
    }
  }
}

function judge(state: PurchaseState, running: RunningPurchase, answer: StatusAnswer): Step {
  const { purchase, isAnswered, isKnown } = running;
  const { status, errorCode } = answer;
  const { Failure, Pending, Success, Timeout } = CartStatus;
  const fail = () => end(purchase, UpsellStatus.FAILED);

  if (status === Success) {
    const [ended, ...effects] = end(purchase, UpsellStatus.SUCCESS);
    return [ended, { type: 'complete', purchase }, ...effects];
  }
  // Before its request is answered, an order may fail for a reason that only the answer tells.
  const hasFailed = Boolean(errorCode) || status === Failure || status === Timeout;
  if (hasFailed) return isAnswered ? fail() : [state];
  if (status === Pending) return [{ ...state, running: { ...running, isKnown: true } }];
  if (!isAnswered || isKnown) return [state];

  const denials = running.denials + 1;
  return denials < MOST_DENIALS ? [{ ...state, running: { ...running, denials } }] : fail();
}

const end = (purchase: Purchase, status: FailureStatus | 'SUCCESS'): Step => [
  { status, endedId: idOf(purchase) },
  { type: 'end', purchase, status },
];
