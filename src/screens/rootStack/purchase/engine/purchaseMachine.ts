import type { PurchaseRequest } from '@/core/records';
import type { PurchaseInProgress } from '@/data/purchase/AsyncPurchaseContext';
import { UpsellStatus } from '@/data/purchase/UpsellStatus';
import { CartStatus } from '@/graphql/schema';

export type Purchase = PurchaseInProgress & { purchaseRequest: PurchaseRequest };

export type FailureStatus = Extract<UpsellStatus, `FAILED${string}` | 'FUND_UNAVAILABLE'>;

type RunningPurchase = {
  purchase: Purchase;
  startedAt: number;
  /** The request has ended, whether its answer arrived or was lost on the way. */
  isAnswered: boolean;
  /** The gateway has confirmed that it works on the order. */
  isKnown: boolean;
  /** How often the gateway has said that it knows no such order. */
  denials: number;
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
  | { type: 'started'; purchase: Purchase; at: number }
  | { type: 'restored'; purchase: Purchase; at: number; redirectionUrl?: string }
  /** The request has ended without a verdict: from now on the gateway is asked for it. */
  | { type: 'sent'; id: string }
  | { type: 'pageWanted'; id: string; redirectionUrl: string }
  | { type: 'pageLeft' }
  | { type: 'paid'; id: string }
  | { type: 'refused'; id: string; status: FailureStatus }
  | { type: 'statusTold'; id: string; answer: StatusAnswer }
  | { type: 'statusMissed'; id: string; at: number }
  /** The user has had time to enjoy the success. */
  | { type: 'successSeen'; id: string }
  | { type: 'userLeft' };

export type PurchaseEffect =
  | { type: 'order' | 'pay' | 'follow' | 'complete'; purchase: Purchase }
  | { type: 'remember'; purchase: Purchase; redirectionUrl: string }
  | { type: 'end'; purchase: Purchase; status: FailureStatus | 'SUCCESS' }
  | { type: 'showPurchases' };

type Step = [state: PurchaseState, ...effects: PurchaseEffect[]];

export const initialPurchaseState: PurchaseState = { status: UpsellStatus.CONFIRM };

/** An order that the gateway has denied so often never reached it. */
export const MOST_DENIALS = 5;
/** How long the app waits for a gateway that it cannot reach. */
export const LONGEST_SILENCE = 5 * 60_000;

export const idOf = ({ purchaseRequest }: Purchase): string => purchaseRequest.id;

/** A card part of "0" is none: the wallet pays alone. */
export const needsCard = ({ upsellAmount }: PurchaseInProgress): boolean =>
  Boolean(Number(upsellAmount?.value ?? 0));

/** Where the purchase stands after an event, and what the app has to do about it. */
export function step(state: PurchaseState, event: PurchaseEvent): Step {
  switch (event.type) {
    case 'started':
      return start(state, event.purchase, event.at);
    case 'restored':
      return restore(state, event);
    case 'successSeen':
      if (state.running || state.endedId !== event.id) return [state];
      return [{ ...state, status: UpsellStatus.CONFIRM }, { type: 'showPurchases' }];
    case 'userLeft':
      return [initialPurchaseState];
    default:
      return state.running ? goOn(state, state.running, event) : [state];
  }
}

function start(state: PurchaseState, purchase: Purchase, at: number): Step {
  if (state.running || state.endedId === idOf(purchase)) return [state];
  const running = { purchase, startedAt: at, isAnswered: false, isKnown: false, denials: 0 };
  const follow = { type: 'follow', purchase } as const;
  return needsCard(purchase)
    ? [{ status: UpsellStatus.TOKEN_REQUEST, running }, { type: 'pay', purchase }, follow]
    : [{ status: UpsellStatus.PENDING, running }, { type: 'order', purchase }, follow];
}

function restore(
  state: PurchaseState,
  { purchase, at, redirectionUrl }: Extract<PurchaseEvent, { type: 'restored' }>,
): Step {
  if (state.running) return [state];
  const isKnown = redirectionUrl !== undefined;
  const status = isKnown ? UpsellStatus.THREE_DS : UpsellStatus.PENDING;
  const running = { purchase, startedAt: at, isAnswered: true, isKnown, denials: 0 };
  return [
    { status, running: { ...running, redirectionUrl } },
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
    case 'sent':
      return [{ status: PENDING, running: { ...running, isAnswered: true } }];
    case 'pageWanted': {
      const { redirectionUrl } = event;
      const known = { ...running, isAnswered: true, isKnown: true, redirectionUrl };
      return [
        { status: THREE_DS, running: known },
        { type: 'remember', purchase, redirectionUrl },
      ];
    }
    case 'pageLeft':
      return [{ status: PENDING, running: { ...running, redirectionUrl: undefined } }];
    case 'paid':
      return end(purchase, UpsellStatus.SUCCESS);
    case 'refused':
      return end(purchase, event.status);
    case 'statusTold':
      return judge(state, running, event.answer);
    case 'statusMissed': {
      const isLost = !running.isKnown && event.at - running.startedAt > LONGEST_SILENCE;
      return isLost ? end(purchase, UpsellStatus.FAILED) : [state];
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
