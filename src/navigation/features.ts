import { accountRoutes } from '@/screens/rootStack/account/routes';
import { signedOutRoutes } from '@/screens/rootStack/authentication/routes';
import { benefitsRoutes } from '@/screens/rootStack/benefits/routes';
import { cardActivationRoutes } from '@/screens/rootStack/cardActivation/routes';
import { devMenuRoutes } from '@/screens/rootStack/devMenu/routes';
import { familyRoutes } from '@/screens/rootStack/family/routes';
import { bankDetailsRoutes } from '@/screens/rootStack/grantRequest/routes';
import { mealCardRoutes } from '@/screens/rootStack/mealCard/routes';
import { modalRoutes } from '@/screens/rootStack/modals/routes';
import { myPurchasesRoutes } from '@/screens/rootStack/myPurchases/routes';
import { offerWallRoutes } from '@/screens/rootStack/offerWall/routes';
import { orderNewCardRoutes } from '@/screens/rootStack/orderNewCard/routes';
import { purchaseRoutes } from '@/screens/rootStack/purchase/routes';
import { sharingRoutes } from '@/screens/rootStack/sharing/routes';
import { topUpRoutes } from '@/screens/rootStack/topUp/routes';
import type { RootRoutes } from '@/shared/routes';

import { gestionRoutes } from './GestionStackNavigator';

export { signedOutRoutes };

/** Every signed-in route besides the home. Register a new feature here. */
export const signedInRoutes: RootRoutes = {
  ...accountRoutes,
  ...bankDetailsRoutes,
  ...benefitsRoutes,
  ...cardActivationRoutes,
  ...devMenuRoutes,
  ...familyRoutes,
  ...gestionRoutes,
  ...mealCardRoutes,
  ...modalRoutes,
  ...myPurchasesRoutes,
  ...offerWallRoutes,
  ...orderNewCardRoutes,
  ...purchaseRoutes,
  ...sharingRoutes,
  ...topUpRoutes,
};
