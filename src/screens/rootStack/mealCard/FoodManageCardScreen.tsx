import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { lostCard } from '@/assets/illustrations/lostCard';
import { stolenCard } from '@/assets/illustrations/stolenCard';
import { useLocalization } from '@/core/localization';
import { useBeneficiaryId } from '@/data/mealCard';
import { CardBlockingReason } from '@/graphql/schema';
import { useSend } from '@/shared/form';
import { Page } from '@/shared/page';
import type { RootStackParams } from '@/shared/routes';
import { Button, Icon, OptionCard, Text, warningIcon } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { blockCard } from './blockCard';

const reasons = [
  {
    reason: CardBlockingReason.Stolen,
    title: 'foodManageCardScreen.cardStolen',
    icon: stolenCard,
    testID: 'food-stolen-card-action',
  },
  {
    reason: CardBlockingReason.Lost,
    title: 'foodManageCardScreen.cardLost',
    icon: lostCard,
    testID: 'food-lost-card-action',
  },
] as const;

/** Blocks a stolen or lost card for good. */
export function FoodManageCardScreen() {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const { params } = useRoute<RouteProp<RootStackParams, 'FoodManageCard'>>();
  const beneficiaryId = useBeneficiaryId();
  const [chosen, setChosen] = useState<CardBlockingReason>();
  const { send, isSending } = useSend(blockCard, {
    success: i18n.t('foodManageCardScreen.snackbarMessageSuccess'),
    failure: i18n.t('foodManageCardScreen.snackbarMessageError'),
  });

  return (
    <Page
      note={
        <View style={styles.warning}>
          <Icon svg={warningIcon} size={24} color={colors.orange500} />
          <Text variant="bodyM2" flexShrink={1}>
            {i18n.t('foodManageCardScreen.warning')}
          </Text>
        </View>
      }
      footer={
        <Button
          testID="foodManageCardScreen-validate-button"
          label={i18n.t('foodManageCardScreen.labelCTA')}
          disable={!chosen}
          isLoading={isSending}
          onPress={() =>
            chosen &&
            void send({ beneficiaryId, cardId: params.cardId, cardBlockingReason: chosen })
          }
        />
      }
    >
      <Text role="heading" aria-level={1} variant="headingL" weight="bold">
        {i18n.t('foodManageCardScreen.title')}
      </Text>
      <Text variant="bodyM1">{i18n.t('foodManageCardScreen.description')}</Text>
      <View role="radiogroup" style={{ gap: 16 }}>
        {reasons.map(({ reason, title, icon, testID }) => (
          <OptionCard
            key={reason}
            testID={testID}
            title={i18n.t(title)}
            iconLeft={<Icon svg={icon} size={32} />}
            isSelected={reason === chosen}
            onPress={() => setChosen(reason === chosen ? undefined : reason)}
          />
        ))}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  warning: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 8 },
});
