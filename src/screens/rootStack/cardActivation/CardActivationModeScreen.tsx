import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { enterByHand } from '@/assets/illustrations/enterByHand';
import { scanMealCard } from '@/assets/illustrations/scanMealCard';
import { scanMultiCard } from '@/assets/illustrations/scanMultiCard';
import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { Page } from '@/shared/page';
import { CardShowPinFlow, PhysicalCardType } from '@/shared/routes';
import { Text } from '@qirv-uikit';

import { ChoiceCard } from './ChoiceCard';
import type { CardActivationStackParams } from './params';

/** Lets the user choose between scanning and typing the code on the back of the card. */
export function CardActivationModeScreen() {
  const { i18n } = useLocalization();
  const navigation = useNavigation<NativeStackNavigationProp<CardActivationStackParams>>();

  const { params } = useRoute<RouteProp<CardActivationStackParams, 'CardActivationModeScreen'>>();
  const isMulti = params.cardType === PhysicalCardType.Multi;

  function scan() {
    void track(isMulti ? 'scanMultiBrandCard' : 'scanFoodCard');
    navigation.navigate('CardScan', params);
  }

  function enterCode() {
    if (isMulti) {
      void track('activateManuallyMultiBrandCard');
      navigation.navigate('MultiCardActivationModal', params);
      return;
    }
    void track('activateManuallyFoodCard');
    navigation.navigate('FoodCardActivationModal', {
      ...params,
      cardShowPinFlow: CardShowPinFlow.Food_Activate_Card,
    });
  }

  return (
    <Page>
      <Text variant="bodyM1">{i18n.t('cardActivationModeScreen.description')}</Text>
      <ChoiceCard
        svg={isMulti ? scanMultiCard : scanMealCard}
        title={i18n.t('cardActivationModeScreen.scan')}
        onPress={scan}
      />
      <Text variant="bodyM1" textAlign="center" color="grey700">
        {i18n.t('cardActivationModeScreen.or')}
      </Text>
      <ChoiceCard
        svg={enterByHand}
        title={i18n.t('cardActivationModeScreen.manual')}
        onPress={enterCode}
      />
    </Page>
  );
}
