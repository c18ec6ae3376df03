import type { FollowFocus, GiveFocus } from '@/platform/screenFocus.types';

/** Phones move the focus themselves. */
export const followFocus: FollowFocus = () => () => undefined;
export const giveFocus: GiveFocus = () => undefined;
