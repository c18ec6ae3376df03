import type { Order } from '@/data/purchase';
import { UpsellStatus } from '@/data/purchase/UpsellStatus';

import { idOf, needsCard, type FailureStatus } from './purchase';

/** What came of the request for an order. */
export type RequestResult =
  /** The gateway works on it. */
  | { type: 'taken' }
  /** The answer was lost, or says nothing: the order's status will tell. */
  | { type: 'unclear' }
  /** The bank wants the user to confirm the payment on its page. */
  | { type: 'pageWanted'; redirectionUrl: string }
  | { type: 'paid' }
  | { type: 'refused'; status: FailureStatus };

/** How the gateway says that an order stands; `silent` when it could not be asked. */
export type OrderStatus = 'done' | 'pending' | 'unknown' | 'silent' | FailureStatus;

/** None of these fails: whatever goes wrong is a part of the answer. */
export type PurchaseServices = {
  order: (purchase: Order) => Promise<RequestResult>;
  pay: (purchase: Order) => Promise<RequestResult>;
  askStatus: (id: string) => Promise<OrderStatus>;
  /** Stores the purchase, so that an app that is closed in the middle can go on with it. */
  remember: (purchase: Order, redirectionUrl?: string) => Promise<void>;
  forget: () => Promise<void>;
};

export type PurchaseNews =
  /** The gateway has delivered the order; the end follows. */
  | { type: 'delivered'; purchase: Order }
  | { type: 'ended'; purchase: Order; status: FailureStatus | 'SUCCESS' }
  /** The user has had time to enjoy the success. */
  | { type: 'celebrated'; purchase: Order };

export type PurchaseState = {
  status: UpsellStatus;
  /** The one on its way. */
  purchase?: Order;
  /** The bank's page, while the user has a payment to confirm there. */
  redirectionUrl?: string;
};

const FIRST_QUESTION = 1000;
const QUESTION_INTERVAL = 2000;
const CELEBRATION = 5000;

/**
 * Half a minute: a request whose answer was lost may be worked on for so long before the gateway
 * knows its order. One that is still unknown then has never arrived.
 */
export const MOST_DENIALS = 15;

export type PurchaseEngine = ReturnType<typeof createPurchaseEngine>;

/** Carries the app's one purchase from its request to its verdict, whichever screen is open. */
export function createPurchaseEngine(services: PurchaseServices) {
  let state: PurchaseState = { status: UpsellStatus.CONFIRM };
  /** The request has ended, whether its answer arrived or was lost on the way. */
  let isAnswered = false;
  /** The gateway has the order: its verdict will come, however late. */
  let isKnown = false;
  let endedId: string | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const watchers = new Set<() => void>();
  const listeners = new Set<(news: PurchaseNews) => void>();

  const isCurrent = (purchase: Order) => state.purchase === purchase;
  const tell = (news: PurchaseNews) => listeners.forEach((listen) => listen(news));

  function show(next: PurchaseState) {
    state = next;
    watchers.forEach((watch) => watch());
  }

  /** There is one timer: whatever begins or ends takes it from what was before. */
  function later(milliseconds: number, work: () => void) {
    clearTimeout(timer);
    timer = setTimeout(work, milliseconds);
  }

  function start(purchase: Order) {
    if (state.purchase || endedId === idOf(purchase)) return;
    isAnswered = false;
    isKnown = false;
    const isByCard = needsCard(purchase);
    show({ status: isByCard ? UpsellStatus.TOKEN_REQUEST : UpsellStatus.PENDING, purchase });
    void request(purchase, isByCard ? services.pay : services.order);
    follow(purchase);
  }

  /** Goes on with a purchase whose request was sent before the app was closed. */
  function restore(purchase: Order, redirectionUrl?: string) {
    if (state.purchase) return;
    isAnswered = true;
    isKnown = redirectionUrl !== undefined;
    const status = isKnown ? UpsellStatus.THREE_DS : UpsellStatus.PENDING;
    show({ status, purchase, redirectionUrl });
    follow(purchase);
  }

  async function request(purchase: Order, send: PurchaseServices['order']) {
    // First, so that an app that is closed in the middle can ask for the verdict later.
    await services.remember(purchase);
    if (!isCurrent(purchase)) return;
    const result = await send(purchase);
    if (!isCurrent(purchase)) return;

    isAnswered = true;
    switch (result.type) {
      case 'paid':
        return end(purchase, UpsellStatus.SUCCESS);
      case 'refused':
        return end(purchase, result.status);
      case 'pageWanted': {
        const { redirectionUrl } = result;
        isKnown = true;
        show({ status: UpsellStatus.THREE_DS, purchase, redirectionUrl });
        return services.remember(purchase, redirectionUrl);
      }
      case 'taken':
        isKnown = true;
        return show({ status: UpsellStatus.PENDING, purchase });
      case 'unclear':
        return show({ status: UpsellStatus.PENDING, purchase });
    }
  }

  /**
   * Asks for the verdict again and again, however long the network is away. An order is given up when
   * the gateway has never heard of it.
   */
  function follow(purchase: Order) {
    let denials = 0;

    async function ask() {
      // While the request is on its way, its order may be told as unknown, or even as failed.
      const isEarly = !isAnswered;
      const status = await services.askStatus(idOf(purchase));
      if (!isCurrent(purchase)) return;

      switch (status) {
        case 'done':
          tell({ type: 'delivered', purchase });
          return end(purchase, UpsellStatus.SUCCESS);
        case 'pending':
          isKnown = true;
          break;
        case 'unknown':
          if (!isEarly) denials += 1;
          if (denials >= MOST_DENIALS && !isKnown) return end(purchase, UpsellStatus.FAILED);
          break;
        case 'silent':
          break;
        default:
          if (!isEarly) return end(purchase, status);
      }
      later(QUESTION_INTERVAL, ask);
    }

    later(FIRST_QUESTION, ask);
  }

  function end(purchase: Order, status: FailureStatus | 'SUCCESS') {
    clearTimeout(timer);
    endedId = idOf(purchase);
    show({ status });
    void services.forget();
    if (status === UpsellStatus.SUCCESS) later(CELEBRATION, () => finishCelebration(purchase));
    tell({ type: 'ended', purchase, status });
  }

  function finishCelebration(purchase: Order) {
    tell({ type: 'celebrated', purchase });
    show({ status: UpsellStatus.CONFIRM });
  }

  /** The user has come back from the bank's page, which is not to be shown again. */
  function leavePage() {
    const { purchase, status } = state;
    if (!purchase || status !== UpsellStatus.THREE_DS) return;
    show({ status: UpsellStatus.PENDING, purchase });
    void services.remember(purchase);
  }

  function forgetUser() {
    clearTimeout(timer);
    endedId = undefined;
    show({ status: UpsellStatus.CONFIRM });
    void services.forget();
  }

  return {
    getState: () => state,
    watch: (watch: () => void) => {
      watchers.add(watch);
      return () => void watchers.delete(watch);
    },
    listen: (listen: (news: PurchaseNews) => void) => {
      listeners.add(listen);
      return () => void listeners.delete(listen);
    },
    start,
    restore,
    leavePage,
    forgetUser,
  };
}
