import type { SubventionRequestHandlerInfos } from '@/data/grants';
import type { I18n } from '@/i18n';
import { RegexpPatterns } from '@/shared/format';

/** The beneficiary's allowance, capped at the stock. A stock of 0 doesn't cap it. */
function getMaxTickets({ remainingAmountValue, remainingStock }: SubventionRequestHandlerInfos) {
  return Math.min(remainingAmountValue ?? Infinity, remainingStock || Infinity);
}

/** Validates a number of tickets. Returns an error message, if any. */
export function validateTickets(
  i18n: I18n,
  entry: string,
  request: SubventionRequestHandlerInfos,
): string | undefined {
  if (!entry) return undefined;
  if (!RegexpPatterns.numericRegex.test(entry) || Number(entry) === 0) {
    return i18n.t('mySubventionRequestTicketingScreen.textField.invalidValueError');
  }
  const max = getMaxTickets(request);
  if (Number(entry) <= max) return undefined;
  return max === 1
    ? i18n.t('mySubventionRequestTicketingScreen.textField.oneTicketError', { value: max })
    : i18n.t('mySubventionRequestTicketingScreen.textField.manyTicketsError', { value: max });
}

/** The beneficiary's remaining allowance, if the employer has set a limit. */
export function describeAllowance(
  i18n: I18n,
  { maxQuantity, remainingAmountValue: value }: SubventionRequestHandlerInfos,
): string | undefined {
  if (!maxQuantity || value === null || value === undefined) return undefined;
  return value === 1
    ? i18n.t('mySubventionRequestTicketingScreen.summaryCard.oneTicketDescription', { value })
    : i18n.t('mySubventionRequestTicketingScreen.summaryCard.manyTicketsDescription', { value });
}
