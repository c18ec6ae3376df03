import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import type { MealCard } from '@/data/mealCard';
import { CardShowPinFlow } from '@/shared/routes';
import { Button, Text, View } from '@qirv-uikit';

import { getMealCardState } from './cardStates';
import { FoodActions } from './FoodActions';
import { useCardActivation } from './useCardActivation';

interface FoodCardMainContentProps {
  card: MealCard;
  onLockUnlockCardAction: () => void;
}

/** The card's actions, or an explanation if there are none. */
export function FoodCardMainContent({ card, onLockUnlockCardAction }: FoodCardMainContentProps) {
  const { i18n } = useLocalization();
  const content = getMealCardState(card)?.content;
  if (!content) return null;
  if (content === 'actions') {
    return <FoodActions card={card} onLockUnlockCardAction={onLockUnlockCardAction} />;
  }
  if (content === 'activation') return <Activation card={card} />;
  return <Text variant="bodyM1">{i18n.t(`foodCardScreen.descriptions.${content}`)}</Text>;
}

function Activation({ card }: { card: MealCard }) {
  const { i18n } = useLocalization();
  const navigateToCardActivation = useCardActivation(card);

  function activate() {
    void track('activateCardClicked');
    navigateToCardActivation(CardShowPinFlow.Food_Activate_Card);
  }

  return (
    <View gap="spacing300">
      <Button label={i18n.t('foodCardScreen.labelsCTA.inactive')} onPress={activate} />
      <Text variant="bodyM1">{i18n.t('foodCardScreen.descriptions.inactive')}</Text>
    </View>
  );
}
