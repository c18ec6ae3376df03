import { useIsFocused } from '@react-navigation/native';

import { useFoot } from '@tivra-uikit';

/** For the `onLayout` of what stands at a page's lower edge: notices stay above it. */
export const usePageFoot = () => useFoot('page', useIsFocused());
