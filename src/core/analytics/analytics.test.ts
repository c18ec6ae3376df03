import { writePermission } from '@/platform/browser/permissions';
import { productAnalytics } from '@/platform/productAnalytics';

import { identify } from '.';

const user = { id: '7', login: 'ana', mail: 'ana@bakery.example', firstName: 'Ana', lastName: 'B' };

test.each([
  { permission: 'denied', sent: { userId: '7', id: '7' } },
  {
    permission: 'authorized',
    sent: {
      userId: '7',
      id: '7',
      email: 'ana@bakery.example',
      firstName: 'Ana',
      lastName: 'B',
      login: 'ana',
    },
  },
] as const)(
  'with tracking $permission, sends analytics only the permitted data',
  async ({ permission, sent }) => {
    writePermission('tracking', permission);
    const sendToAnalytics = jest.spyOn(productAnalytics, 'identify');
    expect(await identify(user)).toBe(true);
    expect(sendToAnalytics).toHaveBeenLastCalledWith(sent);
  },
);
