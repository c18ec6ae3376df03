import { useNavigation } from '@react-navigation/native';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import type { MealCard } from '@/data/mealCard';
import { ActionButtons, GenericActionButton } from '@/shared/components';
import { CardShowPinFlow } from '@/shared/routes';
import { eyeIcon, lockIcon, shieldIcon, unlockIcon, View } from '@qirv-uikit';

import { isBlocked, isLocked } from './cardStates';
import { PaymentOptions } from './PaymentOptions';
import { useCardActivation } from './useCardActivation';

interface FoodActionsProps {
  card: MealCard;
  onLockUnlockCardAction: () => void;
}

/** The actions for a card in use. */
export function FoodActions({ card, onLockUnlockCardAction }: FoodActionsProps) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const navigateToCardActivation = useCardActivation(card);

  function showPin() {
    void track('displayPinClicked');
    navigateToCardActivation(CardShowPinFlow.Food_Pin_Code);
  }

  function openBlockCard() {
    void track('oppositionCardClicked');
    navigation.navigate('FoodManageCard', { cardId: card.id ?? '' });
  }

  return (
    <View gap="spacing500">
      <ActionButtons>
        <GenericActionButton
          testId="tivra-food-card-pin"
          icon={eyeIcon}
          title={i18n.t('foodCard.showPin')}
          onPress={showPin}
        />
        <GenericActionButton
          testId="tivra-food-card-lock-unlock"
          icon={isLocked(card) ? unlockIcon : lockIcon}
          title={i18n.t(isLocked(card) ? 'foodCard.unlockCard' : 'foodCard.lockCard')}
          onPress={onLockUnlockCardAction}
        />
        <GenericActionButton
          testId="tivra-food-card-oppose"
          icon={shieldIcon}
          title={i18n.t('foodCard.opposeCard')}
          onPress={openBlockCard}
        />
      </ActionButtons>
      {!isBlocked(card) && <PaymentOptions card={card} />}
    </View>
  );
}
