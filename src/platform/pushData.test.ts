import { readPushData } from './pushData';

const apple = {
  aps: { alert: { body: 'Your card is there' } },
  'gcm.message_id': '17',
  'google.c.sender.id': '4',
};

test.each([
  { on: 'an iPhone', payload: { ...apple, redirectURL: 'purchases' }, data: null },
  { on: 'Android', payload: undefined, data: { redirectURL: 'purchases' } },
])('reads the link of a message on $on', ({ payload, data }) => {
  expect(readPushData(payload, data)).toEqual({ redirectURL: 'purchases' });
});

test('ignores the push service’s own fields', () => {
  expect(readPushData(apple, null)).toEqual({});
});
