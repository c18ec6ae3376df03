import { CommonActions, getFocusedRouteNameFromRoute } from '@react-navigation/native';

import type { Order } from '@/data/purchase';
import { navigationRef, type RootStackParams } from '@/shared/routes';

import type { PurchaseStackParams } from '../routes';

type RootRoute = { name: keyof RootStackParams | (string & {}); key?: string; params?: object };

/** Replaces the root stack's routes. Those that remain keep their state. */
function updateRootRoutes(update: (open: RootRoute[]) => RootRoute[]) {
  const root = navigationRef.getRootState();
  if (!root) return;
  const routes = update(root.routes);
  const reset = CommonActions.reset({ ...root, routes, index: routes.length - 1 });
  navigationRef.dispatch({ ...reset, target: root.key });
}

/** Resets the stack to the home screen with the user's orders on top. */
export function showPurchases(params?: RootStackParams['MyPurchases']) {
  updateRootRoutes((open) => {
    const findOrCreate = (name: keyof RootStackParams): RootRoute =>
      open.find((route) => route.name === name) ?? { name };
    return [
      findOrCreate('HomeConnected'),
      { ...findOrCreate('MyPurchases'), ...(params && { params }) },
    ];
  });
}

export const showConfirmation = (purchase: Order) =>
  navigationRef.navigate('PurchaseStack', {
    screen: 'PurchaseConfirmationScreen',
    params: purchase,
  });

/** The current step of the purchase flow, even if other screens cover it. */
export function findPurchaseStep(): keyof PurchaseStackParams | undefined {
  const steps = navigationRef.getRootState()?.routes.find(({ name }) => name === 'PurchaseStack');
  return steps && (getFocusedRouteNameFromRoute(steps) as keyof PurchaseStackParams | undefined);
}

/** Closes the purchase flow, and shows the user's orders if the flow was on top. */
export function closePurchaseFlow() {
  if (navigationRef.getRootState()?.routes.at(-1)?.name === 'PurchaseStack') showPurchases();
  else updateRootRoutes((open) => open.filter(({ name }) => name !== 'PurchaseStack'));
}

/** Replaces the purchase flow, so that going back leads to the shop. */
export function showErrorScreen(params: RootStackParams['ErrorScreen']) {
  updateRootRoutes((open) => [
    ...open.filter(({ name }) => name !== 'PurchaseStack' && name !== 'ErrorScreen'),
    { name: 'ErrorScreen', params },
  ]);
}
