import { CommonActions, getFocusedRouteNameFromRoute } from '@react-navigation/native';

import type { Order } from '@/data/purchase';
import { navigationRef, type RootStackParams } from '@/shared/routes';

import type { PurchaseStackParams } from '../routes';

type RootRoute = { name: keyof RootStackParams | (string & {}); key?: string; params?: object };

/** Changes which screens lie above each other. Those that stay keep what they show. */
function arrange(choose: (open: RootRoute[]) => RootRoute[]) {
  const root = navigationRef.getRootState();
  if (!root) return;
  const routes = choose(root.routes);
  const reset = CommonActions.reset({ ...root, routes, index: routes.length - 1 });
  navigationRef.dispatch({ ...reset, target: root.key });
}

/** The user's orders, with nothing but the home below. */
export function showPurchases(params?: RootStackParams['MyPurchases']) {
  arrange((open) => {
    const keep = (name: keyof RootStackParams): RootRoute =>
      open.find((route) => route.name === name) ?? { name };
    return [keep('HomeConnected'), { ...keep('MyPurchases'), ...(params && { params }) }];
  });
}

export const showConfirmation = (purchase: Order) =>
  navigationRef.navigate('PurchaseStack', {
    screen: 'PurchaseConfirmationScreen',
    params: purchase,
  });

/** The step that a purchase has come to, also when other screens lie above it. */
export function findPurchaseStep(): keyof PurchaseStackParams | undefined {
  const steps = navigationRef.getRootState()?.routes.find(({ name }) => name === 'PurchaseStack');
  return steps && (getFocusedRouteNameFromRoute(steps) as keyof PurchaseStackParams | undefined);
}

/** A finished purchase makes way for the user's orders, unless the user is looking at something else. */
export function leavePurchase() {
  if (navigationRef.getRootState()?.routes.at(-1)?.name === 'PurchaseStack') showPurchases();
  else arrange((open) => open.filter(({ name }) => name !== 'PurchaseStack'));
}

/** Takes the place of the purchase's steps, so that the way back leads to the shop. */
export function showFailure(params: RootStackParams['ErrorScreen']) {
  arrange((open) => [
    ...open.filter(({ name }) => name !== 'PurchaseStack' && name !== 'ErrorScreen'),
    { name: 'ErrorScreen', params },
  ]);
}
