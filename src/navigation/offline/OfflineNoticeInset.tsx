import type { ReactNode } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppFeatures } from '@/core/state';
import { useTheme } from '@tivra-uikit';

/** One line of text plus the gap above the notice. */
const NOTICE_HEIGHT = 56;

type OfflineNoticeInsetProps = {
  isHome?: boolean;
  /** Height already taken below the page, e.g. by the tab bar. */
  barHeight?: number;
  children: ReactNode;
};

/**
 * Adds the offline notice to the bottom safe area while it is shown, so that footer buttons stay
 * reachable and lists scroll clear of it.
 */
export function OfflineNoticeInset({
  isHome = false,
  barHeight = 0,
  children,
}: OfflineNoticeInsetProps) {
  const { spacing } = useTheme();
  const { isOffline } = useAppFeatures().appFeatures;
  const insets = useSafeAreaInsets();
  const noticeOffset = isHome ? spacing.spacing850 : spacing.spacing300;
  const coveredHeight = insets.bottom + (isOffline ? noticeOffset + NOTICE_HEIGHT : 0);
  return (
    <SafeAreaInsetsContext value={{ ...insets, bottom: Math.max(0, coveredHeight - barHeight) }}>
      {children}
    </SafeAreaInsetsContext>
  );
}
