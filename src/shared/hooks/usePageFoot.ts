import { useIsFocused } from '@react-navigation/native';

import { useFoot } from '@tivra-uikit';

/** For the `onLayout` of a page's footer: snackbars stay above it. */
export const usePageFoot = () => useFoot('page', useIsFocused());
