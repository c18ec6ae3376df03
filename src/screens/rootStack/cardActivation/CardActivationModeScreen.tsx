import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { enterByHand } from '@/assets/illustrations/enterByHand';
import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { Page } from '@/shared/page';
import { CardShowPinFlow, PhysicalCardType } from '@/shared/routes';

import { ChoiceCard } from './ChoiceCard';
import type { CardActivationStackParams } from './params';

/** Asks how the code on the back of the card shall be entered. */
export function CardActivationModeScreen() {
  const { i18n } = useLocalization();
  const navigation = useNavigation<NativeStackNavigationProp<CardActivationStackParams>>();

  const { params } = useRoute<RouteProp<CardActivationStackParams, 'CardActivationModeScreen'>>();

  function enterCode() {
    if (params.cardType === PhysicalCardType.Multi) {
      void track('activateManuallyMultiBrandCard');
      navigation.navigate('MultiCardActivationModal', params);
      return;
    }
    void track('activateManuallyFoodCard');
    navigation.navigate('FoodCardActivationModal', {
      cardShowPinFlow: CardShowPinFlow.Food_Activate_Card,
    } as CardActivationStackParams['FoodCardActivationModal']);
  }

  return (
    <Page>
      <ChoiceCard
        svg={enterByHand}
        title={i18n.t('cardActivationModeScreen.manual')}
        onPress={enterCode}
      />
    </Page>
  );
}
