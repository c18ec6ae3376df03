/**
 * Turns names, addresses, amounts and URLs with possibly missing parts into text. The address
 * formatters return an empty string without an address; otherwise they join parts that bring their
 * own separator, so that a missing part leaves no stray one behind. The last helpers go the other
 * way and extract the useful part of a text, or undefined if there is none.
 */
type Text = string | null | undefined;

type ShippingAddress = {
  recipient?: Text;
  addressLine1?: Text;
  addressLine2?: Text;
  zipCode?: Text;
  city?: Text;
  /**
   * Shown as it stands, and only if the caller gives no country name.
   */
  countryIsoCode?: Text;
};

/**
 * Unlike a shipping address, it holds the name in two parts, and its country is printed as given.
 */
type GiftAddress = {
  firstName?: Text;
  lastName?: Text;
  streetLineOne?: Text;
  streetLineTwo?: Text;
  zipCode?: Text;
  city?: Text;
  country?: Text;
};

/** The text with a suffix, or an empty string if there is no text. */
const withSuffix = (text: Text, end: string): string => (text ? `${text}${end}` : '');

/** Mixed case was typed on purpose: "de Vries", "Jean-Pierre". */
const isMixedCase = (name: string) => /\p{Lu}\p{M}*\p{Ll}/u.test(name);

/**
 * Only the first letter of the whole name is raised, not that of each word.
 */
const capitalise = (name: string) =>
  isMixedCase(name) ? name : name.charAt(0).toUpperCase() + name.slice(1).toLowerCase();

/**
 * Missing names are dropped before the join, so a single name gets no extra space and two missing
 * ones give an empty string.
 */
export const formatCompleteName = (firstName?: Text, lastName?: Text): string =>
  [firstName, lastName]
    .filter((name): name is string => Boolean(name))
    .map(capitalise)
    .join(' ');

/**
 * An empty text stays empty, so that it adds no blank line.
 */
const toLine = (text: string) => (text.length > 1 ? `${text}\n` : text);

export function formatAddress(address?: ShippingAddress | null, countryName?: string): string {
  if (!address) return '';
  return [
    toLine(address.recipient ?? ''),
    withSuffix(address.addressLine1, ' \n'),
    withSuffix(address.addressLine2, ' \n'),
    withSuffix(address.zipCode, ' '),
    withSuffix(address.city, '\n'),
    countryName ?? address.countryIsoCode ?? '',
  ].join('');
}

export function formatGiftAddress(address?: GiftAddress | null, withName = false): string {
  if (!address) return '';
  const name = `${withSuffix(address.firstName, ' ')}${address.lastName ?? ''}`;
  return [
    withName ? toLine(name) : '',
    withSuffix(address.streetLineOne, ' \n'),
    withSuffix(address.streetLineTwo, ' \n'),
    withSuffix(address.zipCode, ' '),
    withSuffix(address.city, ', '),
    address.country ?? '',
  ].join('');
}

export function formatFoodAddress(
  address: Omit<ShippingAddress, 'recipient'> | null | undefined,
  countryName: string,
): string {
  // Without an address the country name is not shown either.
  if (!address) return '';
  // Both street lines share one line; the filter avoids a comma when one of them is missing.
  const street = [address.addressLine1, address.addressLine2].filter(Boolean).join(', ');
  return `${toLine(street)}${withSuffix(address.zipCode, ' ')}${withSuffix(address.city, ', ')}${countryName}`;
}

/** The gateway sends missing codes as the strings "null" and "undefined". */
export const checkStrValidity = (value: unknown): value is string =>
  typeof value === 'string' && !['', 'null', 'undefined'].includes(value);

/** Extracts the number from an amount that was typed with its currency. */
export const deleteCurrencies = (text?: Text): string | undefined =>
  text?.trim().match(/[\d,.]+/)?.[0];

export const formatUrl = (url?: Text): string | undefined =>
  url?.trim().match(/^(?:https?:\/\/)?(?:www\.)?([\w.-]+)/)?.[1];
