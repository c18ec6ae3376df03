const secretNames =
  /^(pin|cvv|cvc|pan|iban|bic|primary|secondary|publictoken|.*token|.*password|.*secret|authorization)$/i;
const cardNumber = /(?<!\d)(?:\d[ -]?){10,15}(\d{4})(?!\d)/g;

const MASK = '••••';

function maskValue(name: string, value: unknown): unknown {
  if (typeof value !== 'string' && typeof value !== 'number') return value;
  if (secretNames.test(name)) return MASK;
  const masked = String(value).replace(cardNumber, `${MASK} $1`);
  return masked === String(value) ? value : masked;
}

/** Any value as text, without the codes, card numbers and tokens in it. */
export const stringifySafely = (value: unknown): string =>
  JSON.stringify(value, (name, inner) => maskValue(name, inner), 2);

/** A stored text; where it holds JSON, each entry is masked by its name. */
export function maskStoredText(text: string | null): unknown {
  try {
    return text === null ? null : JSON.parse(stringifySafely(JSON.parse(text)));
  } catch {
    return maskValue('', text);
  }
}
