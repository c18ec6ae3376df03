import { describeDistribution, sortReceived, type GenericDistribution } from '@/data/distributions';

const HOLIDAY_REASON = '234';

function describeWallet(item: GenericDistribution) {
  const reason = item.__typename === 'OrganizationDistribution' ? item.reason : null;
  const names = reason?.wallet?.names ?? item.wallet?.names ?? [];
  const isHoliday =
    reason?.id === HOLIDAY_REASON ||
    names.some(({ language, text }) => language === 'FRENCH' && text === 'Voyages et vacances');
  return { names, isHoliday };
}

/** The amounts that have money left, next to expire first. */
export const findShareable = (items: readonly GenericDistribution[], now: number) =>
  sortReceived(items, now).flatMap((item) => {
    const details = describeDistribution(item, { sharingEnabled: true, now });
    const { activeWallet, noLeftAmount, remainingAmount: leftAmount } = details;
    if (!activeWallet || noLeftAmount || !leftAmount) return [];
    return [{ id: String(item.id), endDate: item.endDate, leftAmount, ...describeWallet(item) }];
  });

export type ShareableWallet = ReturnType<typeof findShareable>[number];
