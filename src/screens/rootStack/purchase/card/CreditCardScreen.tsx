import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/records';
import {
  setPurchaseInfos,
  useAsyncPurchaseProvider,
  usePurchaseInfos,
  UpsellStatus,
  type Order,
} from '@/data/purchase';
import { Loaded, Page } from '@/shared/page';
import { Button, type SideModalRef, View } from '@tivra-uikit';

import { renewOrder } from '../summary/buildOrder';
import { SHEET_CLOSING, TermsAndConditionsModal } from '../summary/TermsAndConditionsModal';
import { DeleteCardModal } from './DeleteCardModal';
import { NewBankingCardOptionCard } from './NewBankingCardOptionCard';
import { SavedCardOption } from './SavedCardOption';
import { useNewCard } from './useNewCard';
import { useSavedCards, type SavedCard } from './useSavedCards';
import type { PurchaseStackParams } from '../routes';

/** With which bank card the user pays what the wallet lacks. */
export function CreditCardScreen() {
  return <Loaded query={useSavedCards()}>{(cards) => <CardChoice savedCards={cards} />}</Loaded>;
}

/** The form has opened by then, and can be scrolled into view. */
const FORM_OPENING = 400;

function CardChoice({ savedCards }: { savedCards: SavedCard[] }) {
  const { i18n } = useLocalization();
  const { isOffline } = useAppFeatures().appFeatures;
  const { params: order } = useRoute<RouteProp<PurchaseStackParams, 'CreditCardScreen'>>();
  const navigation = useNavigation<NativeStackNavigationProp<PurchaseStackParams>>();
  const { proposal } = usePurchaseInfos().purchaseInfos;
  const { purchaseInProgressParams: running, status } = useAsyncPurchaseProvider();
  const [choice, setChoice] = useState<number | 'new'>();
  const [schemeIndexes, setSchemeIndexes] = useState<Record<number, number>>({});
  const [deletedId, setDeletedId] = useState<number>();
  /** The one that the terms are confirmed for. */
  const [payment, setPayment] = useState<Order>();
  const newCard = useNewCard();
  const scroll = useRef<ScrollView>(null);
  const terms = useRef<SideModalRef>(null);

  const selected =
    choice === 'new'
      ? undefined
      : (savedCards.find(({ card }) => card.id === choice) ?? savedCards[0]);

  function chooseNewCard() {
    setChoice('new');
    void track('addAnotherCreditCard');
    setTimeout(() => scroll.current?.scrollToEnd({ animated: true }), FORM_OPENING);
  }

  function describePayment(): Order | undefined {
    // One that has failed is over: the gateway takes each order once.
    const ordered = status === UpsellStatus.SUCCESS ? order : renewOrder(order);
    if (selected) {
      const { card, availableScheme } = selected;
      setPurchaseInfos({ creditCardData: undefined });
      const preferredScheme = availableScheme[schemeIndexes[card.id] ?? 0];
      return { ...ordered, creditCardId: card.id, preferredScheme };
    }
    if (!newCard.keep()) return undefined;
    void track('creditCardSaved', { is_saved: newCard.form.getValues('saveCard') ?? false });
    return { ...ordered, preferredScheme: newCard.preferredScheme };
  }

  function pay() {
    // Whoever comes back here from the waiting view and presses again means the same order.
    if (running) return navigation.navigate('PurchaseConfirmationScreen', running);
    const described = describePayment();
    if (!described) return;
    setPayment(described);
    void track('checkoutStep1');
    terms.current?.present();
  }

  function confirm() {
    setTimeout(() => {
      if (!payment) return;
      newCard.clear();
      navigation.navigate('PurchaseConfirmationScreen', payment);
    }, SHEET_CLOSING);
  }

  return (
    <Page
      testID="tivra-credit-card-screen"
      scrollRef={scroll}
      footer={
        <>
          <Button
            testID="tivra-pay"
            label={i18n.t('creditCardScreen.payCTA')}
            disabled={isOffline || !(running || selected || newCard.isValid)}
            onPress={pay}
          />
          <TermsAndConditionsModal bottomSheetModalRef={terms} onPrimaryPress={confirm} />
          <DeleteCardModal cardId={deletedId} onClose={() => setDeletedId(undefined)} />
        </>
      }
    >
      <View role="radiogroup" gap="200" onLayout={() => void track('checkoutStarted')}>
        {savedCards.map((savedCard) => {
          const { id } = savedCard.card;
          return (
            <SavedCardOption
              key={id}
              savedCard={savedCard}
              selectedSchemeIndex={schemeIndexes[id] ?? 0}
              onSchemeSelect={(index) => setSchemeIndexes({ ...schemeIndexes, [id]: index })}
              isSelected={savedCard === selected}
              onSelect={() => setChoice(id)}
              onDelete={() => setDeletedId(id)}
            />
          );
        })}
        <NewBankingCardOptionCard
          newCard={newCard}
          isSelected={!selected}
          onSelect={chooseNewCard}
          canBeSaved={proposal?.canSaveCreditCard ?? false}
        />
      </View>
    </Page>
  );
}
