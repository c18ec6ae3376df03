import { fastStore } from '@/platform/fastStore';

import { OPENED_NOTIFICATION_KEY, takeOpenedPath } from './openedNotification';

test.each([
  ['{"redirectURL":"purchases"}', 'purchases'],
  ['{"link":"purchases"}', null],
  ['{"redirectURL":7}', null],
  ['null', null],
  ['{"redirectURL":"purch', null],
])('the record %s leads to %s, once', (record, path) => {
  fastStore.set(OPENED_NOTIFICATION_KEY, record);
  expect(takeOpenedPath()).toBe(path);
  expect(fastStore.get(OPENED_NOTIFICATION_KEY)).toBeNull();
  expect(takeOpenedPath()).toBeNull();
});
