import type { Kind } from '@/core/gateway';
import { gifts } from '@/data/distributions';
import { requests } from '@/data/grants';
import { declarations } from '@/screens/rootStack/family/flow/declareRightOwner';
import { mealCards } from '@/screens/rootStack/orderNewCard/orderMealCard';

/** Everything that must not be created twice; SentNews reports the outcome of each. */
export const sentKinds = (): Kind[] => [gifts, mealCards, requests, declarations];
