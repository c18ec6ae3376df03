import {
  CommonActions,
  useIsFocused,
  useNavigation,
  useRoute,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { usePrivateScreen } from '@/shared/hooks';

/**
 * Whether a screen may currently show its PIN. When the screen loses focus, its whole flow is
 * removed from the stack, so that nobody can go back to the PIN.
 */
export function usePrivatePin(): boolean {
  const isReadable = usePrivateScreen();
  const isFocused = useIsFocused();
  const stack = useNavigation().getParent<NavigationProp<ParamListBase>>();
  const { key } = useRoute();

  const removeFlow = useEffectEvent(() => {
    stack?.dispatch((state) => {
      const containsScreen = ({ state: inner }: (typeof state.routes)[number]) =>
        inner?.routes.some((route) => route.key === key);
      const routes = state.routes.filter((route) => !containsScreen(route));
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
  });
  useEffect(() => {
    if (!isFocused) removeFlow();
  }, [isFocused]);

  return isFocused && isReadable;
}
