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
  const left = before.routes.at(-1)?.key;
  const opened = after.routes.at(-1)?.key;
  if (!left || !opened || left === opened) return undefined;

  const isBack = before.routes.some(({ key }) => key === opened);
  const moved = isBack ? before.descriptors[left] : after.descriptors[opened];
  switch (moved?.options.animation) {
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
