import { fastStore } from '@/platform/fastStore';

import { consumeOpenedPath, OPENED_NOTIFICATION_KEY } from './openedNotification';

test.each([
  ['{"redirectURL":"purchases"}', 'purchases'],
  ['{"link":"purchases"}', null],
  ['{"redirectURL":7}', null],
  ['null', null],
  ['{"redirectURL":"purch', null],
])('reads the path of %s once: %s', (record, path) => {
  fastStore.set(OPENED_NOTIFICATION_KEY, record);
  expect(consumeOpenedPath()).toBe(path);
  expect(fastStore.get(OPENED_NOTIFICATION_KEY)).toBeNull();
  expect(consumeOpenedPath()).toBeNull();
});
