import { writePermission } from '@/platform/browser/permissions';
import { productAnalytics } from '@/platform/productAnalytics';

import { identify } from '.';

const user = { id: '7', login: 'ana', mail: 'ana@bakery.example', firstName: 'Ana', lastName: 'B' };

test.each([
  { answer: 'denied', told: { userId: '7', id: '7' } },
  {
    answer: 'authorized',
    told: {
      userId: '7',
      id: '7',
      email: 'ana@bakery.example',
      firstName: 'Ana',
      lastName: 'B',
      login: 'ana',
    },
  },
] as const)('with tracking $answer, sends analytics only the permitted data', async (given) => {
  writePermission('tracking', given.answer);
  const tell = jest.spyOn(productAnalytics, 'identify');
  expect(await identify(user)).toBe(true);
  expect(tell).toHaveBeenLastCalledWith(given.told);
});
