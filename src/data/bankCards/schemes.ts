import { config } from '@/core/config';
import { fetchCardMetadata, type CardMetadata } from '@/platform/cardTokenizer';

/** The card networks that are accepted, by the names that the tokenizer gives them. */
export const CardBrandEnum = {
  Visa: 'visa',
  Mastercard: 'mastercard',
  CartesBancaires: 'cartes_bancaires',
} as const;

export type SchemesData = {
  /** The international network first, then the domestic one of a card that has two. */
  schemes: string[];
  isValidCard: boolean;
};

const international: readonly unknown[] = [CardBrandEnum.Visa, CardBrandEnum.Mastercard];

export const judgeSchemes = ({ scheme, scheme_local: local }: CardMetadata): SchemesData => ({
  schemes: [scheme, local].flatMap((name) => name || []),
  isValidCard: international.includes(scheme) || local === CardBrandEnum.CartesBancaires,
});

/** How many of a card's first digits tell its schemes. No more of them are ever sent. */
export const BIN_LENGTH = 8;

/** The schemes of the card whose number begins so; nothing when nobody could tell. */
export async function getSchemesData(bin: string): Promise<SchemesData | undefined> {
  // Some stored cards know six digits; the service wants eight.
  const digits = (bin.length === 6 ? `${bin}00` : bin).slice(0, BIN_LENGTH);
  try {
    return judgeSchemes(await fetchCardMetadata(config.payment.cardMetadataUrl, digits));
  } catch (error) {
    console.warn('Error fetching card metadata:', error);
    return undefined;
  }
}
