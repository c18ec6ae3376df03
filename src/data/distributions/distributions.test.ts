import { describeDistribution } from './distributionDetails';
import { sortReceived, sortShared } from './distributionOrder';
import type { AssignedCredit, GenericDistribution, SharedDistribution } from './documents';

const euros = (value: string) => ({ value, currency: 'EUR' });
const now = Date.parse('2026-04-15T12:00:00Z');

const received = (id: number, changes: Partial<GenericDistribution> = {}) =>
  ({
    __typename: 'OrganizationDistribution',
    id,
    amount: euros('50'),
    endDate: '2026-05-10T21:59:59Z',
    creationDate: null,
    cancellationDate: null,
    wallet: { id: 3, type: 'GIFT_CARD', names: [] },
    detail: { leftAmount: euros('20') },
    reason: null,
    organizationPreview: null,
    ...changes,
  }) as GenericDistribution;

const credit = (changes: Partial<AssignedCredit>): AssignedCredit => ({
  __typename: 'DpsAssignedCredit',
  id: 'c',
  name: 'Chèque',
  benefit: 'CULTURE_CHECK',
  startDate: null,
  endDate: null,
  receivedAmount: euros('30'),
  remainingAmount: euros('30'),
  organization: null,
  ...changes,
});

const share = (id: number, endDate: string | null, cancellationDate: string | null = null) =>
  ({ __typename: 'SharedDistribution', id, endDate, cancellationDate }) as SharedDistribution;

const usedUp = { detail: { leftAmount: euros('0.00') } };
const fromFriend = {
  __typename: 'UserDistribution',
  userPreview: { id: 'a', email: 'a@b.c', user: null, firstName: null, lastName: null },
} as const;

test.each([
  ['active', received(1), 'Active', false],
  ['"0.00" left', received(1, usedUp), 'Exhausted', true],
  ['no end date', received(1, { endDate: null }), 'Active', false],
  ['on its last day', received(1, { endDate: '2026-04-15' }), 'Active', false],
  ['expired yesterday', received(1, { endDate: '2026-04-14' }), 'Expired', false],
  ['remaining amount not loaded', received(1, { detail: undefined }), undefined, true],
  ['expired', received(1, { endDate: '2026-04-01T00:00:00Z' }), 'Expired', false],
  [
    'cancelled wins over expired',
    received(1, { endDate: '2026-04-01T00:00:00Z', cancellationDate: '2026-03-01T00:00:00Z' }),
    'Cancelled',
    false,
  ],
  ['from a friend', received(1, fromFriend as Partial<GenericDistribution>), 'Active', true],
  ['a credit', credit({}), 'Active', true],
])('%s', (_what, item, badge, isNotSharable) => {
  const details = describeDistribution(item, { sharingEnabled: true, now });
  const labels = { active: 'Active', noLeftAmount: 'Exhausted', ExpiredItemDescription: 'Expired' };
  const key = details.labelBadge?.label.replace('myPaymentsScreen.', '') ?? '';
  expect({ ...labels, CancelItemDescription: 'Cancelled' }[key]).toBe(badge);
  expect(details.isNotSharable).toBe(isNotSharable);
});

test('is not sharable if the employer disables it', () => {
  expect(describeDistribution(received(1), { sharingEnabled: false, now }).isNotSharable).toBe(
    true,
  );
});

test.each([
  ['CULTURE_CHECK', 2],
  ['GIFT_CHECK', 1],
  ['UNRECOGNIZED', undefined],
] as const)('a credit for %s is spent in wallet %s', (benefit, walletId) => {
  const item = credit({ benefit } as Partial<AssignedCredit>);
  expect(describeDistribution(item, { sharingEnabled: true, now }).walletId).toBe(walletId);
});

test('sorts usable items first and expired ones last, each by end date', () => {
  const items = [
    received(1),
    received(2, { endDate: '2026-05-01T00:00:00Z', cancellationDate: '2026-04-01T00:00:00Z' }),
    received(3, { endDate: '2026-01-01T00:00:00Z' }),
    received(4, { endDate: '2026-05-01T00:00:00Z' }),
    received(5, { endDate: '2026-03-01T00:00:00Z' }),
    received(6, { endDate: null }),
    credit({ endDate: null }),
  ];
  expect(sortReceived(items, now).map(({ id }) => id)).toEqual([4, 1, 6, 'c', 2, 3, 5]);
  const shared = [
    share(1, null),
    share(2, '2026-04-14'),
    share(3, '2026-05-01'),
    share(5, '2026-04-15'),
    share(4, '2026-04-20', '2026-04-10'),
  ];
  expect(sortShared(shared, now).map(({ id }) => id)).toEqual([5, 4, 3, 1, 2]);
});
