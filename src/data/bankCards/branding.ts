import type { I18n } from '@/i18n';

import { cartesBancairesIcon, mastercardIcon, visaIcon } from './networkIcons';
import { CardBrandEnum } from './schemes';

/** An option in the card scheme picker. */
export type SchemeItem = { icon: string; label: string; scheme: string };

/** Icon and name of a card network; undefined for all but Visa and Mastercard. */
export function getCardBranding(i18n: I18n, brand: string | null | undefined) {
  switch (brand) {
    case CardBrandEnum.Visa:
    case 'VISA':
      return { icon: visaIcon, brandTitle: i18n.t('common.bankingCard.visa') };
    case CardBrandEnum.Mastercard:
    case 'MASTERCARD':
      return { icon: mastercardIcon, brandTitle: i18n.t('common.bankingCard.mastercard') };
    default:
      return undefined;
  }
}

/** Picker options for the given schemes. An unknown scheme also drops those before it. */
export function getCardBrandingWithScheme(i18n: I18n, schemes: readonly string[]): SchemeItem[] {
  return schemes.reduce<SchemeItem[]>((items, scheme) => {
    if (scheme === CardBrandEnum.CartesBancaires) {
      const label = i18n.t('common.bankingCard.cartesBancaires');
      return [...items, { icon: cartesBancairesIcon, label, scheme }];
    }
    const branding = getCardBranding(i18n, scheme);
    return branding ? [...items, { icon: branding.icon, label: branding.brandTitle, scheme }] : [];
  }, []);
}
