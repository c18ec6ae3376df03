import { act } from '@testing-library/react-native';

import { config } from '@/core/config';
import { AuthContext } from '@/core/session';
import { links } from '@/platform/links';
import { push } from '@/platform/push';
import type { PushMessage } from '@/platform/push.types';
import { renderScreen } from '@/shared/testing';

import { NotificationsPushProvider } from './NotificationsPushProvider';

test.each([
  [{ redirectURL: 'purchases', link: 'profile', ab_uri: 'wallet/1' }, 'purchases'],
  [{ link: 'profile', ab_uri: 'wallet/1' }, 'profile'],
  [{ ab_uri: 'wallet/1' }, 'wallet/1'],
])('pressing a notification with %o opens %s', async (data, path) => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  let press = (_message: PushMessage) => {};
  jest.spyOn(push, 'onPressed').mockImplementation((listener) => {
    press = listener;
    return () => undefined;
  });
  const session = { loading: false, isSignout: false, signIn: jest.fn(), signOut: jest.fn() };
  await renderScreen(
    <AuthContext value={session}>
      <NotificationsPushProvider>{null}</NotificationsPushProvider>
    </AuthContext>,
  );
  await act(async () => press({ data }));
  expect(open.mock.lastCall?.[0]).toBe(`${config.deepLinkSchema}${path}`);
});
