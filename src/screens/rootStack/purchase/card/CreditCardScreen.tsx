import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';
import {
  setPurchaseInfos,
  useAsyncPurchaseProvider,
  usePurchaseInfos,
  type Order,
} from '@/data/purchase';
import { getRowKeys } from '@/shared/getRowKeys';
import { Page, QueryBoundary } from '@/shared/page';
import { Button, type SideModalRef, View } from '@tivra-uikit';

import type { PurchaseStackParams } from '../routes';
import { assignRequestId } from '../summary/buildOrder';
import { TermsAndConditionsModal } from '../summary/TermsAndConditionsModal';
import { useConfirmation } from '../summary/useConfirmation';
import { DeleteCardModal } from './DeleteCardModal';
import { NewBankingCardOptionCard } from './NewBankingCardOptionCard';
import { SavedCardOption } from './SavedCardOption';
import { useNewCard } from './useNewCard';
import { useSavedCards, type SavedCard } from './useSavedCards';

/** Picks the bank card that pays what the wallet does not cover. */
export function CreditCardScreen() {
  return (
    <QueryBoundary query={useSavedCards()}>
      {(cards) => <CardSelection savedCards={cards} />}
    </QueryBoundary>
  );
}

/** Wait for the form to expand before scrolling it into view. */
const FORM_OPENING_TIME = 400;

function CardSelection({ savedCards }: { savedCards: SavedCard[] }) {
  const { i18n } = useLocalization();
  const { isOffline } = useAppFeatures().appFeatures;
  const { params: order } = useRoute<RouteProp<PurchaseStackParams, 'CreditCardScreen'>>();
  const navigation = useNavigation<NativeStackNavigationProp<PurchaseStackParams>>();
  const { proposal, purchaseRequest } = usePurchaseInfos().purchaseInfos;
  const { purchaseInProgressParams: orderInProgress, placedPurchase } = useAsyncPurchaseProvider();
  const placedOrder = placedPurchase?.purchaseRequest.id === purchaseRequest?.id && placedPurchase;
  /** Already sent: pressing again after coming back must not order twice. */
  const sentOrder = orderInProgress ?? (placedOrder || undefined);
  const { confirm, isConfirming } = useConfirmation();
  /** Kept even if the card is deleted on another phone, so that no other card pays instead. */
  const [selection, setSelection] = useState<number | 'new'>(savedCards[0]?.card.id ?? 'new');
  const [schemeIndexes, setSchemeIndexes] = useState<Record<number, number>>({});
  const [deletedId, setDeletedId] = useState<number>();
  /** Sent once the user accepts the terms. */
  const [payment, setPayment] = useState<Order>();
  const newCard = useNewCard();
  const scrollView = useRef<ScrollViewInstance>(null);
  const termsSheet = useRef<SideModalRef>(null);

  const selected = savedCards.find(({ card }) => card.id === selection);
  const keys = getRowKeys(savedCards, ({ card }) => card.id);

  function updateSelection(deleted: number) {
    const next = savedCards.find(({ card }) => card.id !== deleted);
    if (selection === deleted) setSelection(next?.card.id ?? 'new');
  }

  function selectNewCard() {
    setSelection('new');
    void track('addAnotherCreditCard');
    setTimeout(() => scrollView.current?.scrollToEnd({ animated: true }), FORM_OPENING_TIME);
  }

  function buildPayment(): Order | undefined {
    const ordered = { ...order, purchaseRequest: assignRequestId(order.purchaseRequest) };
    if (selected) {
      const { card, availableScheme } = selected;
      setPurchaseInfos({ creditCardData: undefined });
      const preferredScheme = availableScheme[schemeIndexes[card.id] ?? 0];
      return { ...ordered, creditCardId: card.id, preferredScheme };
    }
    if (!newCard.storeForPurchase()) return undefined;
    void track('creditCardSaved', { is_saved: newCard.form.getValues('saveCard') ?? false });
    return { ...ordered, preferredScheme: newCard.preferredScheme };
  }

  function pay() {
    if (sentOrder) return navigation.navigate('PurchaseConfirmationScreen', sentOrder);
    const newPayment = buildPayment();
    if (!newPayment) return;
    setPayment(newPayment);
    void track('checkoutStep1');
    termsSheet.current?.present();
  }

  async function acceptTerms() {
    if (payment && (await confirm(payment))) newCard.clear();
  }

  return (
    <Page
      testID="tivra-credit-card-screen"
      scrollRef={scrollView}
      footer={
        <>
          <Button
            testID="tivra-pay"
            label={i18n.t('creditCardScreen.payCTA')}
            isLoading={isConfirming}
            disabled={isConfirming || isOffline || !(sentOrder || selected || newCard.isValid)}
            onPress={pay}
          />
          <TermsAndConditionsModal
            bottomSheetModalRef={termsSheet}
            onPrimaryPress={() => void acceptTerms()}
          />
          <DeleteCardModal
            cardId={deletedId}
            onDeleted={updateSelection}
            onClose={() => setDeletedId(undefined)}
          />
        </>
      }
    >
      <View role="radiogroup" gap="200" onLayout={() => void track('checkoutStarted')}>
        {savedCards.map((savedCard, index) => {
          const { id } = savedCard.card;
          return (
            <SavedCardOption
              key={keys[index]}
              savedCard={savedCard}
              selectedSchemeIndex={schemeIndexes[id] ?? 0}
              onSchemeSelect={(schemeIndex) =>
                setSchemeIndexes({ ...schemeIndexes, [id]: schemeIndex })
              }
              isSelected={savedCard === selected}
              onSelect={() => setSelection(id)}
              onDelete={() => setDeletedId(id)}
            />
          );
        })}
        <NewBankingCardOptionCard
          newCard={newCard}
          isSelected={!selected}
          onSelect={selectNewCard}
          canBeSaved={proposal?.canSaveCreditCard ?? false}
        />
      </View>
    </Page>
  );
}
