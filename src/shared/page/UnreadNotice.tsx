import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import { Banner, BannerType, useTheme } from '@tivra-uikit';

export interface UnreadNoticeProps {
  /** What is missing; not everything, unless told. */
  text?: string;
  /** It is being asked for again. */
  isLoading: boolean;
  onRetry: () => Promise<unknown>;
}

/** Above what is shown: there is more, which could not be read. */
export function UnreadNotice({ text, isLoading, onRetry }: UnreadNoticeProps) {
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
        isNews
        type={BannerType.WARNING}
        title={text ?? i18n.t('unread')}
        actionPosition="inline"
        actionLabel={isLoading ? undefined : i18n.t('genericErrorScreen.refetchButtonLabel')}
        // What fails again shows here again.
        actionOnPress={() => void onRetry().catch(() => undefined)}
      />
    </View>
  );
}
