import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import { useCardPin, type PurchasedCard } from '@/data/purchasedCards';
import { AutoHeightImage, CloseButton } from '@/shared/components';
import { usePrivateScreen } from '@/shared/hooks';
import { QueryBoundary } from '@/shared/page';
import { BottomModalV2, Text, useScreenSpacing, View, type BottomModalV2Ref } from '@qirv-uikit';
import { SheetScrollView, useTheme } from '@tivra-uikit';

export interface ShowPinModalProps {
  ref: Ref<BottomModalV2Ref>;
  card: PurchasedCard;
  onClose: () => void;
}

export function ShowPinModal({ ref, card, onClose }: ShowPinModalProps) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const { margin } = useScreenSpacing();
  const title = i18n.t('showPinMultiModal.title');
  return (
    <BottomModalV2
      ref={ref}
      snapPoints={['90%']}
      accessibilityLabel={title}
      contentContainerStyle={styles.sheet}
    >
      <CloseButton size={28} color={colors.grey800} onPressClose={onClose} />
      <SheetScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Text role="heading" variant="headingL" weight="bold">
          {title}
        </Text>
        <View flexGrow={1}>
          <Pin card={card} />
        </View>
        <View style={{ marginHorizontal: margin }}>
          <Text variant="bodyM1" textAlign="center" marginBottom="spacing400">
            {i18n.t('showPinMultiModal.content')}
          </Text>
        </View>
      </SheetScrollView>
    </BottomModalV2>
  );
}

/** A separate component, so that the PIN is only requested while the sheet is open. */
function Pin({ card }: { card: PurchasedCard }) {
  const isReadable = usePrivateScreen();
  return (
    <QueryBoundary query={useCardPin(card)}>
      {({ pin }) => (
        <View flexGrow={1} alignItems="center" justifyContent="center" gap="spacing300">
          <Text testID="tivra-multi-card-pin" variant="headingXXL">
            {isReadable ? pin || '-' : '••••'}
          </Text>
          <AutoHeightImage source={Assets.LOCK_WITH_GIRL} width={172} />
        </View>
      )}
    </QueryBoundary>
  );
}

const styles = StyleSheet.create({ sheet: { flex: 1 }, content: { flexGrow: 1 } });
