import type { Feature } from './feature.ts';
import { account } from './features/account/index.ts';
import { distributions } from './features/distributions/index.ts';
import { family } from './features/family/index.ts';
import { grants } from './features/grants/index.ts';
import { mealCard } from './features/mealCard/index.ts';
import { orderNewCard } from './features/orderNewCard/index.ts';
import { profile } from './features/profile/index.ts';
import { purchasedCards } from './features/purchasedCards/index.ts';
import { purchases } from './features/purchases/index.ts';
import { shops } from './features/shops/index.ts';

/** Keyed by folder name, by which `schema.ts` finds each schema. */
export const features: Record<string, Feature> = {
  account,
  distributions,
  family,
  grants,
  mealCard,
  orderNewCard,
  profile,
  purchasedCards,
  purchases,
  shops,
};
