import type { CreationKind } from '@/core/gateway';
import { giftCreation } from '@/data/distributions';
import { requestCreation } from '@/data/grants';
import { declarationCreation } from '@/screens/rootStack/family/flow/declareRightOwner';
import { mealCardCreation } from '@/screens/rootStack/orderNewCard/orderMealCard';

/** Everything that must not be created twice. PendingCreationsNotifier reports the outcomes. */
export const creationKinds = (): CreationKind[] => [
  giftCreation,
  mealCardCreation,
  requestCreation,
  declarationCreation,
];
