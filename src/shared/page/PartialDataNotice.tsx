import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import { Banner, BannerType, useTheme } from '@tivra-uikit';

export interface PartialDataNoticeProps {
  /** What is missing. By default, the notice says that not everything could be read. */
  text?: string;
  /** A retry is in flight. */
  isLoading: boolean;
  onRetry: () => Promise<unknown>;
}

/** Notice above partial content: the rest could not be read. */
export function PartialDataNotice({ text, isLoading, onRetry }: PartialDataNoticeProps) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const { top } = useSafeAreaInsets();
  const hasHeader = (useContext(HeaderHeightContext) ?? 0) > 0;
  return (
    <View
      testID="tivra-unread-notice"
      style={{
        paddingHorizontal: 16,
        paddingTop: hasHeader ? 16 : top + 16,
        backgroundColor: colors.neutralBackgroundBase,
      }}
    >
      <Banner
        announceOnMount
        type={BannerType.WARNING}
        title={text ?? i18n.t('unread')}
        actionPosition="inline"
        actionLabel={isLoading ? undefined : i18n.t('genericErrorScreen.refetchButtonLabel')}
        // A repeated failure is shown here again.
        actionOnPress={() => void onRetry().catch(() => undefined)}
      />
    </View>
  );
}
