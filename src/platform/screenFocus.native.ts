import type { FocusElement, ManageScreenFocus } from '@/platform/screenFocus.types';

/** Phones move the focus themselves. */
export const manageScreenFocus: ManageScreenFocus = () => () => undefined;
export const focusElement: FocusElement = () => undefined;
