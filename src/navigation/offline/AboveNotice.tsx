import { useTheme } from '@tivra-uikit';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppFeatures } from '@/core/records';

/** Its one line, and a little air above it. */
const NOTICE_HEIGHT = 56;

type AboveNoticeProps = {
  isHome?: boolean;
  /** How much of the screen lies below the page already. */
  barHeight?: number;
  children: ReactNode;
};

/**
 * Lets the lower edge of a page begin above the offline notice, as long as that is shown: buttons at
 * its foot stay in reach, and its lists can be scrolled past it.
 */
export function AboveNotice({ isHome = false, barHeight = 0, children }: AboveNoticeProps) {
  const { spacing } = useTheme();
  const { isOffline } = useAppFeatures().appFeatures;
  const insets = useSafeAreaInsets();
  const noticePlace = isHome ? spacing.spacing850 : spacing.spacing300;
  const edge = insets.bottom + (isOffline ? noticePlace + NOTICE_HEIGHT : 0);
  return (
    <SafeAreaInsetsContext value={{ ...insets, bottom: Math.max(0, edge - barHeight) }}>
      {children}
    </SafeAreaInsetsContext>
  );
}
