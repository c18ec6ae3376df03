import type { SetPrivateScreen } from '@/platform/privateScreen.types';

/** A browser takes no pictures of its pages for others to see. */
export const setPrivateScreen: SetPrivateScreen = () => undefined;
