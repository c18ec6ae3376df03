import Animated, { useReducedMotion } from 'react-native-reanimated';

import { useLocalization } from '@/core/localization';
import { findBrand, getCardBranding } from '@/data/bankCards';
import { Divider } from '@/shared/components';
import { View } from '@tivra-uikit';

import { CardScanButton } from './CardScanButton';
import { NewCreditCardFormComponent } from './NewCreditCardFormComponent';
import { PaymentOption } from './PaymentOption';
import { SchemeChoice } from './SchemeChoice';
import type { NewCard } from './useNewCard';

const fadeIn = { from: { opacity: 0 }, to: { opacity: 1 } };

interface NewBankingCardOptionCardProps {
  newCard: NewCard;
  isSelected: boolean;
  onSelect: () => void;
  /** Offers to save the card for later orders. */
  canBeSaved: boolean;
}

/** Expands into the form. It stays mounted while another card is selected, to keep the input. */
export function NewBankingCardOptionCard({
  newCard,
  isSelected,
  onSelect,
  canBeSaved,
}: NewBankingCardOptionCardProps) {
  const { i18n } = useLocalization();
  const prefersReducedMotion = useReducedMotion();
  const { cardNumber, form, schemeIndex, schemeItems, schemesData, setSchemeIndex } = newCard;
  return (
    <PaymentOption
      testID="tivra-new-card"
      title={i18n.t('creditCardScreen.addBankingCard')}
      isSelected={isSelected}
      onSelect={onSelect}
      actions={
        <SchemeChoice
          items={schemeItems}
          selectedIndex={schemeIndex}
          onSelect={setSchemeIndex}
          icon={getCardBranding(i18n, findBrand(cardNumber))?.icon}
        />
      }
    >
      <Animated.View
        style={
          isSelected
            ? { animationName: fadeIn, animationDuration: prefersReducedMotion ? 0 : 300 }
            : { display: 'none' }
        }
      >
        <Divider />
        <View gap="200" padding="200">
          <CardScanButton onPress={newCard.clear} />
          <NewCreditCardFormComponent
            form={form}
            schemesData={schemesData}
            canBeSaved={canBeSaved}
          />
        </View>
      </Animated.View>
    </PaymentOption>
  );
}
