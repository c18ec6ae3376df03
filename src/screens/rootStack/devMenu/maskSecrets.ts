const secretNames = [
  /^(pin|cvv|cvc|pan|bin|iban|bic|.*token|.*password|.*secret|ephemeralKey|cardNumberValidation|authorization)$/i,
  // What shops accept as payment: a gift card's codes, barcode and voucher.
  /^(primary|secondary|file|locationUrl)$/i,
  /^(birthDate|recipient|addressLine\d|streetLine\w+|zipCode|city)$/i,
];
const cardNumber = /(?<!\d)(?:\d[ -]?){10,15}(\d{4})(?!\d)/g;

const MASK = '••••';

function maskValue(name: string, value: unknown): unknown {
  if (typeof value !== 'string' && typeof value !== 'number') return value;
  if (secretNames.some((pattern) => pattern.test(name))) return MASK;
  const masked = String(value).replace(cardNumber, `${MASK} $1`);
  return masked === String(value) ? value : masked;
}

/** A `value` without a `currency` is no amount, but an answer to an employer's question. */
const isAnswer = (name: string, parent: object) => name === 'value' && !('currency' in parent);

/** JSON.stringify, with codes, card numbers, tokens and personal answers masked. */
export const stringifySafely = (value: unknown): string =>
  JSON.stringify(
    value,
    function (this: object, name, inner) {
      return inner && isAnswer(name, this) ? MASK : maskValue(name, inner);
    },
    2,
  );

/** Masks a stored text. If it is JSON, each entry is masked by its key. */
export function maskStoredText(text: string | null): unknown {
  try {
    return text === null ? null : JSON.parse(stringifySafely(JSON.parse(text)));
  } catch {
    return maskValue('', text);
  }
}
