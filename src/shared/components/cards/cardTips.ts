import { Assets, type AnimationSource } from '@/assets';
import type { TranslationKey } from '@/i18n';

import { PhysicalCardType } from '../../routes/params';

export type CardTip = { text: TranslationKey; animation: AnimationSource };

/** Tips for paying with a new card, by type of card. */
export const getCardTips = (type: PhysicalCardType): readonly CardTip[] => {
  switch (type) {
    case PhysicalCardType.Multi:
      return [
        {
          text: 'MultiCardActivationSuccessModal.carousel-0',
          animation: Assets.MULTI_CAROUSEL_CADDIE,
        },
        {
          text: 'MultiCardActivationSuccessModal.carousel-1',
          animation: Assets.MULTI_CAROUSEL_DIALOG,
        },
        {
          text: 'MultiCardActivationSuccessModal.carousel-2',
          animation: Assets.MULTI_CAROUSEL_NO_CONTACT,
        },
      ];
    case PhysicalCardType.Food:
      return [
        {
          text: 'cardActivationSuccessModal.carousel-0',
          animation: Assets.FOOD_CAROUSEL_CARD_READER,
        },
        {
          text: 'cardActivationSuccessModal.carousel-1',
          animation: Assets.FOOD_CAROUSEL_NO_CONTACT,
        },
        { text: 'cardActivationSuccessModal.carousel-2', animation: Assets.FOOD_CAROUSEL_25_EUROS },
      ];
    case PhysicalCardType.CreditCard:
      return [];
  }
};
