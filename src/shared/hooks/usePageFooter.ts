import { useIsFocused } from '@react-navigation/native';

import { useFooter } from '@tivra-uikit';

/** For the `onLayout` of a page's footer: snackbars stay above it. */
export const usePageFooter = () => useFooter('page', useIsFocused());
