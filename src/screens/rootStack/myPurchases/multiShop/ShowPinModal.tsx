import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { Assets } from '@/assets';
import { useCustomQuery } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { SINGLE_PURCHASED_CARD, type PurchasedCard } from '@/data/purchasedCards';
import { AutoHeightImage, CloseButton } from '@/shared/components';
import { Loaded } from '@/shared/page';
import {
  BottomModalV2,
  getFontFamily,
  Text,
  useScreenSpacing,
  View,
  type BottomModalV2Ref,
} from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { useCardVariables } from './useCardVariables';

export interface ShowPinModalProps {
  ref: Ref<BottomModalV2Ref>;
  card: PurchasedCard;
  onClose: () => void;
}

export function ShowPinModal({ ref, card, onClose }: ShowPinModalProps) {
  const { i18n } = useLocalization();
  const { colors, fontFamily } = useTheme();
  const { margin } = useScreenSpacing();
  const knownPin = card.details?.pin;
  const title = i18n.t('showPinMultiModal.title');
  return (
    <BottomModalV2
      ref={ref}
      snapPoints={['90%']}
      accessibilityLabel={title}
      contentContainerStyle={styles.sheet}
    >
      <CloseButton size={28} color={colors.grey800} onPressClose={onClose} />
      <Text role="heading" variant="headingL" {...getFontFamily(fontFamily.inter, 'bold')}>
        {title}
      </Text>
      <View flex={1}>{knownPin ? <Pin pin={knownPin} /> : <AskedPin card={card} />}</View>
      <View style={{ marginHorizontal: margin }}>
        <Text variant="bodyM1" textAlign="center" marginBottom="spacing400">
          {i18n.t('showPinMultiModal.content')}
        </Text>
      </View>
    </BottomModalV2>
  );
}

/** After a restart the phone no longer knows it: it is never written down. */
function AskedPin({ card }: { card: PurchasedCard }) {
  const variables = useCardVariables(card);
  const answer = useCustomQuery(SINGLE_PURCHASED_CARD, {
    variables,
    skip: !variables.beneficiaryId,
    fetchPolicy: 'network-only',
  });
  return (
    <Loaded query={answer}>
      {({ purchasedCard }) => (
        <Pin
          pin={(purchasedCard && 'details' in purchasedCard && purchasedCard.details?.pin) || '-'}
        />
      )}
    </Loaded>
  );
}

function Pin({ pin }: { pin: string }) {
  return (
    <View flex={1} alignItems="center" justifyContent="center" gap="spacing300">
      <Text testID="tivra-multi-card-pin" variant="headingXXL">
        {pin}
      </Text>
      <AutoHeightImage source={Assets.LOCK_WITH_GIRL} width={172} />
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { flex: 1 } });
