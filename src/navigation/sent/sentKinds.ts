import type { Kind } from '@/core/gateway';
import { gifts } from '@/data/distributions';
import { requests } from '@/data/grants';
import { declarations } from '@/screens/rootStack/family/flow/declareRightOwner';
import { mealCards } from '@/screens/rootStack/orderNewCard/orderMealCard';

/** All that must be there once. */
export const sentKinds = (): Kind[] => [gifts, mealCards, requests, declarations];
