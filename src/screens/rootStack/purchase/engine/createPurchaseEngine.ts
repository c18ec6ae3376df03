import { GATEWAY_GRACE_PERIOD, MUTATION_TIMEOUT } from '@/core/gateway/timeouts';
import type { Order } from '@/data/purchase';
import { UpsellStatus } from '@/data/purchase/UpsellStatus';

import { PAYMENT_TIMEOUT } from './abortAfterTimeout';
import { getOrderId, needsCard, type FailureStatus, type SentPurchase } from './purchase';

/** The outcome of the request that sends an order. */
export type RequestResult =
  /** Accepted: the gateway is processing the order. */
  | { type: 'accepted' }
  /** The request may or may not have been carried out: only the order's status can tell. */
  | ({ type: 'unclear' } & Pick<SentPurchase, 'failure' | 'isResponseLost'>)
  /** The user has to confirm the payment on the bank's page (3-D Secure). */
  | { type: 'confirmationRequired'; redirectionUrl: string }
  | { type: 'paid' }
  /** Nothing was ordered or charged. */
  | { type: 'refused'; status: FailureStatus };

/** The order's status according to the gateway, or that it could not be queried. */
export type OrderStatus = 'done' | 'pending' | 'unknown' | 'queryFailed' | FailureStatus;

/** None of these ever reject: errors are part of the result. */
export type PurchaseServices = {
  order: (purchase: Order) => Promise<RequestResult>;
  pay: (purchase: Order) => Promise<RequestResult>;
  fetchOrderStatus: (id: string) => Promise<OrderStatus>;
  /** Persists the purchase, so that it can be resumed if the app is killed. */
  save: (sent: SentPurchase) => Promise<void>;
  remove: (sent: SentPurchase) => Promise<void>;
};

export type PurchaseEvent =
  | { type: 'started' }
  /** The gateway has delivered the order; `ended` follows. */
  | { type: 'delivered'; purchase: Order }
  | { type: 'ended'; purchase: Order; status: FailureStatus | 'SUCCESS' }
  /** The success screen has been visible for long enough and can close. */
  | { type: 'successShown'; purchase: Order };

export type PurchaseState = {
  status: UpsellStatus;
  /** The purchase in progress. */
  purchase?: Order;
  /** The bank's 3-D Secure page, while the user still has to confirm the payment. */
  redirectionUrl?: string;
  /** The last successful order. Starting it again only shows the success, without a new request. */
  placed?: Order;
};

const FIRST_STATUS_DELAY = 1000;
const STATUS_INTERVAL = 2000;
const SUCCESS_DURATION = 5000;

/** By then, the request has timed out, even if the app was killed in the meantime. */
const getRequestDeadline = ({ purchase, sentAt }: SentPurchase) =>
  sentAt + (needsCard(purchase) ? PAYMENT_TIMEOUT : MUTATION_TIMEOUT);

/** An order that the gateway still does not know by then never arrived. */
function getDeadline(sent: SentPurchase): number {
  const { settledAt, isResponseLost } = sent;
  if (!settledAt) return getRequestDeadline(sent) + GATEWAY_GRACE_PERIOD;
  return Math.max(settledAt + GATEWAY_GRACE_PERIOD, isResponseLost ? getRequestDeadline(sent) : 0);
}

export type PurchaseEngine = ReturnType<typeof createPurchaseEngine>;

/** Submits one purchase at a time and tracks it until it ends, independently of any screen. */
export function createPurchaseEngine(services: PurchaseServices) {
  let state: PurchaseState = { status: UpsellStatus.CONFIRM };
  let current: SentPurchase | undefined;
  /** Orders that are never sent again, and whose late responses are ignored. */
  const endedIds = new Set<string>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const subscribers = new Set<() => void>();
  const listeners = new Set<(event: PurchaseEvent) => void>();

  const emit = (event: PurchaseEvent) => listeners.forEach((onEvent) => onEvent(event));

  function setState(next: PurchaseState) {
    state = next;
    subscribers.forEach((onChange) => onChange());
  }

  /** There is a single timer: scheduling a task cancels the pending one. */
  function schedule(milliseconds: number, task: () => void) {
    clearTimeout(timer);
    timer = setTimeout(task, milliseconds);
  }

  /** Updates the order's progress in memory and in storage. */
  function saveProgress(sent: SentPurchase, progress: Partial<SentPurchase>): Promise<void> {
    Object.assign(sent, progress);
    return services.save({ ...sent });
  }

  function start(purchase: Order, userId?: string) {
    if (current) return;
    const { placed } = state;
    if (placed && getOrderId(placed) === getOrderId(purchase)) return showSuccess(placed);
    if (endedIds.has(getOrderId(purchase))) return;
    emit({ type: 'started' });
    const isByCard = needsCard(purchase);
    current = { purchase, userId, sentAt: Date.now(), status: UpsellStatus.UNKNOWN };
    setState({ status: isByCard ? UpsellStatus.TOKEN_REQUEST : UpsellStatus.PENDING, purchase });
    void request(current, isByCard ? services.pay : services.order);
    pollStatus(current);
  }

  /** Resumes a purchase sent before a restart or a sign-out. Only polls: never sends it again. */
  function restore(sent: SentPurchase) {
    if (current) return;
    emit({ type: 'started' });
    const { purchase, redirectionUrl, status } = sent;
    current = { ...sent };
    setState({ status, purchase, redirectionUrl });
    pollStatus(current);
  }

  async function request(sent: SentPurchase, send: PurchaseServices['order']) {
    const id = getOrderId(sent.purchase);
    // Persist before sending: if the app is killed now, the next launch can query the outcome.
    await saveProgress(sent, {});
    if (current !== sent) return;
    const result = await send(sent.purchase);
    if (endedIds.has(id)) return;

    // After a sign-out and a new sign-in, `current` is a different record of the same order.
    const tracked = current && getOrderId(current.purchase) === id ? current : undefined;
    if (result.type === 'paid' && tracked) return end(tracked, UpsellStatus.SUCCESS);
    if (result.type === 'refused')
      return tracked ? end(tracked, result.status) : services.remove(sent);

    const progress = { ...toProgress(result), settledAt: Date.now() };
    const { status, redirectionUrl } = progress;
    if (tracked) setState({ status, redirectionUrl, purchase: tracked.purchase });
    return saveProgress(tracked ?? sent, progress);
  }

  /**
   * Polls the order's status, however long the network is down. Gives up only if the gateway does
   * not know the order by the deadline.
   */
  function pollStatus(sent: SentPurchase) {
    const { purchase } = sent;
    let isKnown = false;

    async function poll() {
      // While the request is in flight, the gateway may report the order as unknown or even failed.
      const isEarly = !sent.settledAt && Date.now() < getRequestDeadline(sent);
      const status = await services.fetchOrderStatus(getOrderId(purchase));
      if (current !== sent) return;

      switch (status) {
        case 'done':
          emit({ type: 'delivered', purchase });
          return end(sent, UpsellStatus.SUCCESS);
        case 'pending':
          isKnown = true;
          // Not for card payments: they may be waiting on a 3-D Secure page whose URL got lost.
          if (sent.status === UpsellStatus.UNKNOWN && !needsCard(purchase)) showPending(sent);
          break;
        case 'unknown':
          isKnown ||= sent.status !== UpsellStatus.UNKNOWN;
          if (!isKnown && Date.now() >= getDeadline(sent)) return end(sent, UpsellStatus.FAILED);
          break;
        case 'queryFailed':
          break;
        default:
          if (!isEarly) return end(sent, status);
      }
      schedule(STATUS_INTERVAL, poll);
    }

    schedule(FIRST_STATUS_DELAY, poll);
  }

  /** Nothing more is needed from the user: the gateway is processing the order. */
  function showPending(sent: SentPurchase) {
    setState({ status: UpsellStatus.PENDING, purchase: sent.purchase });
    void saveProgress(sent, { status: UpsellStatus.PENDING, redirectionUrl: undefined });
  }

  function end(sent: SentPurchase, outcome: FailureStatus | 'SUCCESS') {
    const { purchase, failure = UpsellStatus.FAILED } = sent;
    const status = outcome === UpsellStatus.FAILED ? failure : outcome;
    clearTimeout(timer);
    current = undefined;
    endedIds.add(getOrderId(purchase));
    void services.remove(sent);
    if (status === UpsellStatus.SUCCESS) showSuccess(purchase);
    else setState({ status });
    emit({ type: 'ended', purchase, status });
  }

  function showSuccess(placed: Order) {
    setState({ status: UpsellStatus.SUCCESS, placed });
    schedule(SUCCESS_DURATION, () => {
      emit({ type: 'successShown', purchase: placed });
      setState({ status: UpsellStatus.CONFIRM, placed });
    });
  }

  /** The user is back from the bank's page: don't show it again. */
  function leaveBankPage() {
    if (current?.status === UpsellStatus.THREE_DS) showPending(current);
  }

  /** Stops tracking, so that the next user doesn't see the purchase. Its buyer can resume it. */
  function dropPurchase() {
    clearTimeout(timer);
    current = undefined;
    setState({ status: UpsellStatus.CONFIRM });
  }

  return {
    getState: () => state,
    subscribe: (onChange: () => void) => {
      subscribers.add(onChange);
      return () => void subscribers.delete(onChange);
    },
    listen: (onEvent: (event: PurchaseEvent) => void) => {
      listeners.add(onEvent);
      return () => void listeners.delete(onEvent);
    },
    start,
    restore,
    leaveBankPage,
    dropPurchase,
  };
}

type Progress = Pick<SentPurchase, 'failure' | 'isResponseLost' | 'redirectionUrl' | 'status'>;

/** The order's progress once its request has settled while the order itself is still open. */
function toProgress(result: Exclude<RequestResult, { type: 'refused' }>): Progress {
  switch (result.type) {
    case 'confirmationRequired':
      return { status: UpsellStatus.THREE_DS, redirectionUrl: result.redirectionUrl };
    case 'unclear': {
      const { failure, isResponseLost } = result;
      return { status: UpsellStatus.UNKNOWN, failure, isResponseLost };
    }
    default:
      return { status: UpsellStatus.PENDING };
  }
}
