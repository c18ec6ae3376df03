import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';

import { SnackbarContext } from '@qirv-uikit';

import { config } from '../config';
import { OpenIdConnectTools } from './OpenIdConnectTools';
import { markInitialLinkRead, signInLinkVar } from './signInLink';
import { useOIDAuthorize } from './useOIDAuthorize';

let mockFlow = 'v2';

jest.mock('../remoteConfig', () => ({
  useRemoteConfigRecord: () => ({ value: mockFlow }),
}));

const authorize = jest.spyOn(OpenIdConnectTools.getInstance(), 'authorize');
const allowedBrowsers = () =>
  authorize.mock.calls.map(([request]) => request.androidAllowCustomTabs?.length ?? 'any');

beforeEach(() => authorize.mockReset());

test.each([
  { flow: 'v2', attempts: [3, 'any'] },
  { flow: 'v1', attempts: ['any'] },
])('without a browser, flow $flow gives up after $attempts', async ({ flow, attempts }) => {
  mockFlow = flow;
  authorize.mockRejectedValue(new Error('Browser not found'));
  const { result } = await renderHook(() => useOIDAuthorize());

  const isSignedIn = await act(() => result.current.tryToAuthorize({ locale: 'nl_BE' }));
  expect(isSignedIn).toBe(false);
  expect(result.current.loading).toBe(false);
  expect(allowedBrowsers()).toEqual(attempts);
  expect(authorize.mock.lastCall?.[0].additionalParameters.locale).toBe('nl_BE');
  expect(console).toHaveWarned('Browser not found');
});

test.each([
  ['NETWORK_ERROR', 1],
  ['FAILURE', 1],
  ['CANCELLED', 0],
] as const)('%s shows %i snackbars', async (status, snackbars) => {
  authorize.mockResolvedValue({ status });
  const showSnackbar = jest.fn();
  const value = { showSnackbar, hideSnackbar: jest.fn(), snackbars: [], isSnackbarShown: false };
  const { result } = await renderHook(() => useOIDAuthorize(), {
    wrapper: ({ children }: { children: ReactNode }) =>
      createElement(SnackbarContext, { value }, children),
  });
  await act(() => result.current.tryToAuthorize());
  expect(showSnackbar).toHaveBeenCalledTimes(snackbars);
  expect(result.current.loading).toBe(false);
});

test.each([
  { parameters: {}, prompt: 'login' },
  { parameters: { login: 'camille.morel' }, prompt: undefined },
  { parameters: { invitation: 'token' }, prompt: undefined },
  { parameters: {}, setting: 'login consent', prompt: 'login consent' },
  { parameters: { 'reset-password': 'token' }, setting: 'consent', prompt: 'consent' },
])('signs in with $parameters and prompt $prompt', async (row) => {
  jest.replaceProperty(config, 'auth', config.auth && { ...config.auth, prompt: row.setting });
  authorize.mockResolvedValue({ status: 'CANCELLED' });
  const { result } = await renderHook(() => useOIDAuthorize());
  await act(() => result.current.tryToAuthorize(row.parameters));
  expect(authorize.mock.lastCall?.[0].additionalParameters.prompt).toBe(row.prompt);
});

test.each([
  { what: 'no page has opened', isKept: true },
  { what: 'the user has left the page', hasRedirected: false, isKept: false },
  { what: 'the page has redirected', hasRedirected: true, isKept: false },
])('keeps the link once $what: $isKept', async ({ hasRedirected, isKept }) => {
  markInitialLinkRead();
  signInLinkVar({ invitation: 'token' });
  authorize.mockImplementation(async ({ onPageEnd }) => {
    if (hasRedirected !== undefined) onPageEnd?.(hasRedirected);
    return { status: 'CANCELLED' };
  });
  const { result } = await renderHook(() => useOIDAuthorize());
  await act(() => result.current.signInFromWelcome({ login: 'camille.morel' }));
  expect(authorize.mock.lastCall?.[0].additionalParameters.invitation).toBe('token');
  expect(signInLinkVar() !== null).toBe(isKept);
});
