import type { PurchaseInProgress } from '@/data/purchase/AsyncPurchaseContext';

import {
  idOf,
  initialPurchaseState,
  step,
  type FailureStatus,
  type Purchase,
  type PurchaseEffect,
  type PurchaseEvent,
  type PurchaseState,
  type StatusAnswer,
} from './purchaseMachine';

/** What the bank or the gateway said to a card payment; nothing when the answer was lost. */
export type PaymentAnswer =
  | { type: 'paid' }
  | { type: 'refused'; status: FailureStatus }
  | { type: 'pageWanted'; redirectionUrl: string }
  | { type: 'sent'; isAccepted: false };

export type PurchaseServices = {
  /** Answers whether the gateway has taken the order; not when the answer was lost. */
  order: (purchase: Purchase) => Promise<boolean>;
  pay: (purchase: Purchase) => Promise<PaymentAnswer>;
  askStatus: (id: string) => Promise<StatusAnswer>;
  remember: (purchase: Purchase, redirectionUrl?: string) => Promise<void>;
  forget: () => Promise<void>;
};

/** What the user has to hear of. */
export type PurchaseNews = Exclude<
  PurchaseEffect,
  { type: 'order' | 'pay' | 'follow' | 'remember' }
>;

const FIRST_QUESTION = 1000;
const QUESTION_INTERVAL = 2000;
const SUCCESS_SHOWN = 5000;

const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

const isComplete = (purchase: PurchaseInProgress): purchase is Purchase =>
  Boolean(purchase.purchaseRequest);

export type PurchaseEngine = ReturnType<typeof createPurchaseEngine>;

/** Carries the app's one purchase from its request to its verdict, whichever screen is open. */
export function createPurchaseEngine(services: PurchaseServices) {
  let state: PurchaseState = initialPurchaseState;
  const watchers = new Set<() => void>();
  const listeners = new Set<(news: PurchaseNews) => void>();

  function send(event: PurchaseEvent) {
    const [next, ...effects] = step(state, event);
    if (next === state) return;
    state = next;
    watchers.forEach((watch) => watch());
    effects.forEach(run);
  }

  function run(effect: PurchaseEffect) {
    switch (effect.type) {
      case 'order':
        return void order(effect.purchase);
      case 'pay':
        return void pay(effect.purchase);
      case 'follow':
        return void follow(idOf(effect.purchase));
      case 'remember':
        return void services.remember(effect.purchase, effect.redirectionUrl);
      case 'end':
        void services.forget();
        if (effect.status === 'SUCCESS') void celebrate(idOf(effect.purchase));
    }
    listeners.forEach((listen) => listen(effect));
  }

  // Remembered first: an app that is closed in the middle asks for the verdict when it opens again.
  async function order(purchase: Purchase) {
    await services.remember(purchase);
    const isAccepted = await services.order(purchase);
    send({ type: 'sent', id: idOf(purchase), isAccepted });
  }

  async function pay(purchase: Purchase) {
    await services.remember(purchase);
    send({ ...(await services.pay(purchase)), id: idOf(purchase) });
  }

  async function follow(id: string) {
    const isCurrent = () => state.running !== undefined && idOf(state.running.purchase) === id;
    await wait(FIRST_QUESTION);
    while (isCurrent()) {
      const pause = wait(QUESTION_INTERVAL);
      try {
        send({ type: 'statusTold', id, answer: await services.askStatus(id) });
      } catch {
        send({ type: 'statusMissed', id });
      }
      await pause;
    }
  }

  async function celebrate(id: string) {
    await wait(SUCCESS_SHOWN);
    send({ type: 'successSeen', id });
  }

  return {
    getState: () => state,
    watch: (watch: () => void) => {
      watchers.add(watch);
      return () => void watchers.delete(watch);
    },
    listen: (listener: (news: PurchaseNews) => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    start: (purchase: PurchaseInProgress) => {
      if (isComplete(purchase)) send({ type: 'started', purchase });
    },
    restore: (purchase: Purchase, redirectionUrl?: string) =>
      send({ type: 'restored', purchase, redirectionUrl }),
    leavePage: () => send({ type: 'pageLeft' }),
    forgetUser: () => send({ type: 'userLeft' }),
  };
}
