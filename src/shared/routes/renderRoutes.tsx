import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { useLocalization } from '@/core/localization';
import type { I18n } from '@/i18n';
import { system } from '@/platform/system';
import { withHeaderBoundary, withScreenBoundary } from '@/shared/failure';
import { DefaultTivraHeader } from '@/shared/headers';

import { animatedStackLayout } from './animatedStackLayout';
import type { AnyRoute, AnyRoutes } from './routeTable';

type AnyStack = Pick<ReturnType<typeof createNativeStackNavigator<ParamListBase>>, 'Screen'>;

/** Turns a route table into the `Screen` elements of a stack. */
export function renderRoutes(
  Stack: AnyStack,
  routes: AnyRoutes,
  i18n: I18n,
  initialParams: ParamListBase = {},
) {
  return Object.entries(routes).map(
    ([name, route]) =>
      route && (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={() => getRouteComponent(route)}
          initialParams={initialParams[name]}
          options={(props) => ({
            ...toScreenOptions(route, i18n),
            ...(typeof route.options === 'function'
              ? route.options(props as never)
              : route.options),
          })}
        />
      ),
  );
}

function toScreenOptions(
  { title, header, rises, isDark }: AnyRoute,
  i18n: I18n,
): NativeStackNavigationOptions {
  const text = title ? i18n.t(title) : '';
  return {
    // On newer iPhones, a swipe to the right would go back from anywhere, even when closing a row
    // or turning a page. Swiping from the edge still works.
    fullScreenGestureEnabled: false,
    ...(rises && { animation: 'slide_from_bottom' }),
    // On iOS, <StatusBar> has no effect inside a native stack.
    ...(isDark && system.os === 'ios' && { statusBarStyle: 'light' }),
    ...(header !== 'plain' && { title: text, headerTitle: text }),
    ...(header === 'none' && { headerShown: false }),
    ...(typeof header === 'function' && { header: withHeaderBoundary(header) }),
    ...(!header && { header: (props) => <DefaultTivraHeader {...props} /> }),
  };
}

/** Props for every stack: screen transitions and error boundaries. */
export const getStackProps = () => ({
  layout: animatedStackLayout,
  screenLayout: withScreenBoundary,
});

const stacks = new WeakMap<AnyRoute, ComponentType>();

function getRouteComponent(route: AnyRoute): ComponentType {
  if ('screen' in route) return route.screen();
  if (route.navigator) return route.navigator();
  const stack = stacks.get(route) ?? createStack(route.screens);
  stacks.set(route, stack);
  return stack;
}

function createStack(routes: AnyRoutes): ComponentType {
  const Stack = createNativeStackNavigator<ParamListBase>();
  return function FeatureStack() {
    const { i18n } = useLocalization();
    return (
      <Stack.Navigator {...getStackProps()}>{renderRoutes(Stack, routes, i18n)}</Stack.Navigator>
    );
  };
}
