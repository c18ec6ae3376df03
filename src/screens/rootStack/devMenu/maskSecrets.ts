const secretNames = [
  /^(pin|cvv|cvc|pan|bin|iban|bic|.*token|.*password|.*secret|ephemeralKey|cardNumberValidation|authorization)$/i,
  // What a till takes: a card's codes, its barcode and its voucher.
  /^(primary|secondary|file|locationUrl)$/i,
  /^(birthDate|recipient|addressLine\d|streetLine\w+|zipCode|city)$/i,
];
const cardNumber = /(?<!\d)(?:\d[ -]?){10,15}(\d{4})(?!\d)/g;

const MASK = '••••';

function maskValue(name: string, value: unknown): unknown {
  if (typeof value !== 'string' && typeof value !== 'number') return value;
  if (secretNames.some((names) => names.test(name))) return MASK;
  const masked = String(value).replace(cardNumber, `${MASK} $1`);
  return masked === String(value) ? value : masked;
}

/** An amount's value has a currency beside it; any other is an answer that an employer has asked for. */
const isAnswer = (name: string, holder: object) => name === 'value' && !('currency' in holder);

/** Any value as text, without the codes, card numbers, tokens and personal answers in it. */
export const stringifySafely = (value: unknown): string =>
  JSON.stringify(
    value,
    function (this: object, name, inner) {
      return inner && isAnswer(name, this) ? MASK : maskValue(name, inner);
    },
    2,
  );

/** A stored text; where it holds JSON, each entry is masked by its name. */
export function maskStoredText(text: string | null): unknown {
  try {
    return text === null ? null : JSON.parse(stringifySafely(JSON.parse(text)));
  } catch {
    return maskValue('', text);
  }
}
