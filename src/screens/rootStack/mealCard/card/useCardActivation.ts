import { useNavigation } from '@react-navigation/native';

import type { MealCard } from '@/data/mealCard';
import { CardShowPinFlow, PhysicalCardType } from '@/shared/routes';

/** Opens the flow that asks for the code on the card's back, to activate it or to show its PIN. */
export function useCardActivation(card: MealCard) {
  const navigation = useNavigation();
  return (cardShowPinFlow: CardShowPinFlow) =>
    navigation.navigate('CardActivation', {
      screen:
        cardShowPinFlow === CardShowPinFlow.Food_Pin_Code
          ? 'FoodCardActivationModal'
          : 'CardActivationModeScreen',
      cardId: card.id ?? '',
      cardType: PhysicalCardType.Food,
      cardShowPinFlow,
      cardInformation: { expirationDate: card.expirationDate ?? undefined },
    });
}
