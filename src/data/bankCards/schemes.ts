import { config } from '@/core/config';
import { fetchCardMetadata, type CardMetadata } from '@/platform/cardTokenizer';

/** The accepted card networks, as the tokenizer names them. */
export const CardBrandEnum = {
  Visa: 'visa',
  Mastercard: 'mastercard',
  CartesBancaires: 'cartes_bancaires',
} as const;

export type SchemesData = {
  /** International network first, then the domestic one of a co-badged card. */
  schemes: string[];
  isValidCard: boolean;
};

const international: readonly unknown[] = [CardBrandEnum.Visa, CardBrandEnum.Mastercard];

export const toSchemesData = ({ scheme, scheme_local: local }: CardMetadata): SchemesData => ({
  schemes: [scheme, local].flatMap((name) => name || []),
  isValidCard: international.includes(scheme) || local === CardBrandEnum.CartesBancaires,
});

/** Number of leading digits needed to look up a card's schemes. Never send more of them. */
export const BIN_LENGTH = 8;

/** Looks up the schemes by a card's leading digits; undefined if the lookup fails. */
export async function getSchemesData(bin: string): Promise<SchemesData | undefined> {
  // Some saved cards only have a 6-digit BIN; the service requires 8.
  const digits = (bin.length === 6 ? `${bin}00` : bin).slice(0, BIN_LENGTH);
  try {
    return toSchemesData(await fetchCardMetadata(config.payment.cardMetadataUrl, digits));
  } catch (error) {
    console.warn('Error fetching card metadata:', error);
    return undefined;
  }
}
