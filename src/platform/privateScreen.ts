import type { SetPrivateScreen } from '@/platform/privateScreen.types';

/** Browsers have no app switcher that could show the page. */
export const setPrivateScreen: SetPrivateScreen = () => undefined;
