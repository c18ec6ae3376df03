import { useLocalization } from '@/core/localization';
import { useNow } from '@/core/state';
import { formatLiteralDate, isDateExpired } from '@/shared/format';

/** "Expires on …" or "Expired on …". Undefined if there is no end date. */
export function useExpiryLabel() {
  const { i18n } = useLocalization();
  const now = useNow();
  return (endDate: string | null) => {
    const date = endDate && formatLiteralDate(endDate, true);
    if (!date) return undefined;
    const key = isDateExpired(endDate, now) ? 'isExpire' : 'willExpire';
    return `${i18n.t(`myPaymentsScreen.${key}`)}${date}`;
  };
}
