import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import type { ScreenTransition } from '@/platform/screenTransition';

/** The screens of a stack, the open one last. */
export type Screens = {
  routes: readonly { key: string }[];
  descriptors: {
    [key: string]: { options: Pick<NativeStackNavigationOptions, 'animation'> } | undefined;
  };
};

/** The transition between two states of a stack; undefined if the open screen stays. */
export function getScreenTransition(before: Screens, after: Screens): ScreenTransition | undefined {
  const previousKey = before.routes.at(-1)?.key;
  const currentKey = after.routes.at(-1)?.key;
  if (!previousKey || !currentKey || previousKey === currentKey) return undefined;

  const isBack = before.routes.some(({ key }) => key === currentKey);
  const screen = isBack ? before.descriptors[previousKey] : after.descriptors[currentKey];
  switch (screen?.options.animation) {
    case 'none':
      return undefined;
    case 'fade':
      return 'fade';
    case 'slide_from_bottom':
      return isBack ? 'sink' : 'rise';
    default:
      return isBack ? 'pop' : 'push';
  }
}
