import { useLocalization } from '@/core/localization';
import type { useGetDistributionDetails } from '@/data/distributions';
import { formatMoney } from '@/shared/format';

import { useAddEventToCalendar } from '../calendar/useAddEventToCalendar';

type Details = Pick<ReturnType<typeof useGetDistributionDetails>, 'name' | 'amount' | 'walletId'>;

/** Adds a received amount's expiry date to the calendar, with a deep link to its wallet. */
export function useReminder(scheme: string) {
  const { i18n } = useLocalization();
  const { onAddEventToCalendar } = useAddEventToCalendar();
  return ({ name, amount, walletId }: Details, endDate: string) =>
    onAddEventToCalendar(
      [i18n.t('calendar.expiration'), name, formatMoney(amount) ?? ''].join(' - '),
      endDate,
      walletId === undefined ? undefined : `${scheme}wallet/${walletId}`,
    );
}
