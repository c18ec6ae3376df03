import { i18n } from '@/i18n';

import { makeGrant } from '../grants/fixtures';
import { getGrantFigures } from './partnershipFigures';
import { choosePartnershipGrant } from './partnershipGrant';

const euros = (value: string) => ({ value, currency: 'EUR' });
const inDays = (days: number) => {
  const date = new Date(Date.now() + days * 86_400_000);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');
};

const ended = makeGrant({ id: 'ended', endDate: inDays(-1) });
const lastDay = makeGrant({ id: 'last day', endDate: inDays(0) });
const usedUp = makeGrant({ id: 'used up', used: true });
const employerUsedUp = makeGrant({ id: 'employer', companyUsed: true });
const running = makeGrant({ id: 'running', endDate: inDays(30) });
/** Fields that failed to load are undefined. */
const notLoaded = makeGrant({ id: 'unread', companyUsed: undefined as never });

test.each([
  ['a running grant replaces an ended one', [ended, running], 'running'],
  ['a grant is valid through its last day', [lastDay, running], 'last day'],
  ['an available grant comes before a used-up one', [usedUp, employerUsedUp, running], 'running'],
  ['the first one if all are used up', [ended, employerUsedUp, usedUp], 'employer'],
  ['all ended', [ended], undefined],
  ['usage not loaded', [notLoaded], undefined],
])('%s', (_rule, grants, expectedId) =>
  expect(choosePartnershipGrant(grants, Date.now())?.id).toBe(expectedId),
);

test.each([
  ['a share without rounding errors', { fundedRatio: 0.07 }, ['7 %']],
  ['half a per cent', { fundedRatio: 0.125 }, ['12.5 %']],
  ['remaining amount, no limit', { remainingAmount: euros('20') }, []],
  [
    'both amounts',
    { fundedAmountPerUser: euros('5'), paidAmountPerUser: euros('7.5') },
    ['€5', '€7.50'],
  ],
  ['no tickets left', { remainingCount: 0, limitCount: 10 }, []],
])('grant figures: %s', (_what, fields, titles) => {
  expect(getGrantFigures(makeGrant(fields), i18n).map(({ title }) => title)).toEqual(titles);
});
