import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';
import { usePageFooter } from '@/shared/hooks';
import type { RootStackParams } from '@/shared/routes';
import { chevronRightIcon, Icon, Text } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { useArchiveFeatureModal } from './useArchiveFeatureModal';

/** Reminds the user, at most twice, that used cards can be archived. Does not block the list. */
export function ArchiveFeatureHighlightModal() {
  const { params } = useRoute<RouteProp<RootStackParams, 'MyPurchases'>>();
  const { showArchiveFeatureModal } = useAppFeatures().appFeatures;
  const { showIfDue, dismiss } = useArchiveFeatureModal();

  const check = useEffectEvent(() => void showIfDue().catch(() => undefined));
  const isListFresh = params?.refetch === false;
  useEffect(() => {
    if (isListFresh) check();
  }, [isListFresh]);

  return showArchiveFeatureModal && <Reminder onClose={() => void dismiss()} />;
}

function Reminder({ onClose }: { onClose: () => void }) {
  const { i18n } = useLocalization();
  const { colors, spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <Animated.View
      entering={FadeInDown}
      exiting={FadeOutDown}
      onLayout={usePageFooter()}
      style={[
        styles.panel,
        {
          bottom: bottom + spacing.spacing100,
          padding: spacing.spacing300,
          paddingBottom: spacing.spacing100,
        },
      ]}
    >
      <Text role="alert" aria-live="polite" variant="headingS" weight="bold" color="white">
        {i18n.t('archiveFeatureHighlightModal.title')}
      </Text>
      <Text variant="bodyM1" color="white" marginTop="spacing200">
        {i18n.t('archiveFeatureHighlightModal.description')}
        <Text variant="bodyM1" weight="medium" color="white">
          {i18n.t('archiveFeatureHighlightModal.descriptionMedium')}
        </Text>
      </Text>
      <Pressable role="button" onPress={onClose} style={styles.button}>
        <Text variant="bodyM1" weight="medium" color="white">
          {i18n.t('archiveFeatureHighlightModal.ctaLabel')}
        </Text>
        <Icon svg={chevronRightIcon} size={16} color={colors.white} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 16,
    right: 16,
    zIndex: 2,
    borderRadius: 16,
    backgroundColor: 'rgba(26, 27, 29, 0.92)',
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 4,
    minHeight: 44,
  },
});
