import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';

import { spacing } from '../../theme';

/** Narrower phones get smaller insets and text, and fewer icons. */
const LARGE_SCREEN_WIDTH = 360;

/** The newer kit's rows and cards keep to the same margin. */
const MARGIN = spacing.spacing200;

export interface ScreenSpacing {
  margin: number;
  isLarge: boolean;
}

/** The horizontal margin of every screen's content, and whether the screen is large. */
export function useScreenSpacing(): ScreenSpacing {
  const window = useWindowDimensions();
  const frame = useContext(SafeAreaFrameContext);
  const width = frame?.width ?? window.width;
  return { margin: MARGIN, isLarge: width >= LARGE_SCREEN_WIDTH };
}
