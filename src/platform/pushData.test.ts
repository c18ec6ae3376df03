import { readPushData } from './pushData';

const apple = {
  aps: { alert: { body: 'Your card is there' } },
  'gcm.message_id': '17',
  'google.c.sender.id': '4',
};

test.each([
  { on: 'an iPhone', payload: { ...apple, redirectURL: 'purchases' }, data: null },
  { on: 'Android', payload: undefined, data: { redirectURL: 'purchases' } },
])('on $on a message carries where it leads', ({ payload, data }) => {
  expect(readPushData(payload, data)).toEqual({ redirectURL: 'purchases' });
});

test('a message without data has none, whatever the service notes on it', () => {
  expect(readPushData(apple, null)).toEqual({});
});
