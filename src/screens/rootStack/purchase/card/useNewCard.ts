import { useEffect, useEffectEvent, useState } from 'react';
import { useFormState, useWatch } from 'react-hook-form';

import { useLocalization } from '@/core/localization';
import { getNow } from '@/core/state';
import { getCardBrandingWithScheme, readExpiry, useCreditCard } from '@/data/bankCards';
import { setPurchaseInfos, usePurchaseInfos, type ScannedCard } from '@/data/purchase';
import { useForm } from '@/shared/form';

import type { CardForm } from './cardRules';

/** The form for a new card, and the scheme selected for the current number. */
export function useNewCard() {
  const { i18n } = useLocalization();
  const form = useForm<CardForm>({
    cardNumber: '',
    expirationDate: '',
    cvv: '',
    saveCard: false,
  });
  const { control, getValues, reset, setValue, trigger } = form;
  const { isValid } = useFormState({ control });
  // Briefly undefined after a reset.
  const cardNumber = useWatch({ control, name: 'cardNumber' }) ?? '';
  const schemesData = useCreditCard(cardNumber);
  const { schemes } = schemesData;
  const [selection, setSelection] = useState<{ schemes?: string[]; index: number }>();

  const { scannedCard } = usePurchaseInfos().purchaseInfos;
  const fillInScannedCard = useEffectEvent(({ pan, expirationDate }: ScannedCard) => {
    setPurchaseInfos({ scannedCard: undefined });
    setValue('cardNumber', pan, { shouldDirty: true, shouldValidate: true });
    if (!expirationDate) return;
    setValue('expirationDate', expirationDate, { shouldDirty: true, shouldValidate: true });
  });
  useEffect(() => {
    if (scannedCard) fillInScannedCard(scannedCard);
  }, [scannedCard]);

  const discardCardData = useEffectEvent(() =>
    setPurchaseInfos({ creditCardData: undefined, scannedCard: undefined }),
  );
  useEffect(() => () => discardCardData(), []);

  const schemeItems = getCardBrandingWithScheme(i18n, schemes ?? []);
  const schemeIndex = selection && selection.schemes === schemes ? selection.index : 0;

  /** Hands the card to the purchase, which tokenizes it. Returns false if the card has expired. */
  function storeForPurchase() {
    const { cardNumber: pan, expirationDate, cvv, saveCard = false } = getValues();
    const expiry = readExpiry(expirationDate, getNow());
    if (!expiry) {
      // The card has expired since it was typed: show the error.
      void trigger('expirationDate');
      return false;
    }
    setPurchaseInfos({ creditCardData: { pan, ...expiry, cvv, saveCard } });
    return true;
  }

  return {
    form,
    isValid,
    cardNumber,
    schemesData,
    schemeItems,
    schemeIndex,
    setSchemeIndex: (index: number) => setSelection({ schemes, index }),
    preferredScheme: schemeItems[schemeIndex]?.scheme,
    storeForPurchase,
    /** Leaves no card data in the form, which stays mounted below the next screens. */
    clear: () => reset(),
  };
}

export type NewCard = ReturnType<typeof useNewCard>;
