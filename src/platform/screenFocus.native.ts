import type { FollowFocus, GiveFocus } from '@/platform/screenFocus.types';

/** Phones do it themselves. */
export const followFocus: FollowFocus = () => () => undefined;
export const giveFocus: GiveFocus = () => undefined;
