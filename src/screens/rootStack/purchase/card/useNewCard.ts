import { useEffect, useEffectEvent, useState } from 'react';
import { useFormState, useWatch } from 'react-hook-form';

import { useLocalization } from '@/core/localization';
import { getNow } from '@/core/records';
import { getCardBrandingWithScheme, readExpiry, useCreditCard } from '@/data/bankCards';
import { setPurchaseInfos, usePurchaseInfos, type ScannedCard } from '@/data/purchase';
import { useForm } from '@/shared/form';

import type { CardForm } from './cardRules';

/** A card that is being typed, and the scheme that was chosen for this very number. */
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
  // A form that has just been emptied has no values for a moment.
  const cardNumber = useWatch({ control, name: 'cardNumber' }) ?? '';
  const schemesData = useCreditCard(cardNumber);
  const { schemes } = schemesData;
  const [choice, setChoice] = useState<{ schemes?: string[]; index: number }>();

  const { scannedCard } = usePurchaseInfos().purchaseInfos;
  const takeScanned = useEffectEvent(({ pan, expirationDate }: ScannedCard) => {
    setPurchaseInfos({ scannedCard: undefined });
    setValue('cardNumber', pan, { shouldDirty: true, shouldValidate: true });
    if (!expirationDate) return;
    setValue('expirationDate', expirationDate, { shouldDirty: true, shouldValidate: true });
  });
  useEffect(() => {
    if (scannedCard) takeScanned(scannedCard);
  }, [scannedCard]);

  const forget = useEffectEvent(() =>
    setPurchaseInfos({ creditCardData: undefined, scannedCard: undefined }),
  );
  useEffect(() => () => forget(), []);

  const schemeItems = getCardBrandingWithScheme(i18n, schemes ?? []);
  const schemeIndex = choice && choice.schemes === schemes ? choice.index : 0;

  /** Hands the card to the purchase, which needs it until it has a token. */
  function keep() {
    const { cardNumber: pan, expirationDate, cvv, saveCard = false } = getValues();
    const expiry = readExpiry(expirationDate, getNow());
    if (!expiry) {
      // It has expired since it was typed.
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
    setSchemeIndex: (index: number) => setChoice({ schemes, index }),
    preferredScheme: schemeItems[schemeIndex]?.scheme,
    keep,
    /** Nothing of the card stays beneath the screens that follow. */
    clear: () => reset(),
  };
}

export type NewCard = ReturnType<typeof useNewCard>;
