import { SnackbarContext } from '@qirv-uikit';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';

import { OpenIdConnectTools } from './OpenIdConnectTools';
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
])('flow $flow without any browser gives up after $attempts', async ({ flow, attempts }) => {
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
] as const)('after %s the user gets %i messages', async (status, messages) => {
  authorize.mockResolvedValue({ status });
  const showSnackbar = jest.fn();
  const value = { showSnackbar, hideSnackbar: jest.fn(), snackbars: [], isSnackbarShown: false };
  const { result } = await renderHook(() => useOIDAuthorize(), {
    wrapper: ({ children }: { children: ReactNode }) =>
      createElement(SnackbarContext, { value }, children),
  });
  await act(() => result.current.tryToAuthorize());
  expect(showSnackbar).toHaveBeenCalledTimes(messages);
  expect(result.current.loading).toBe(false);
});
