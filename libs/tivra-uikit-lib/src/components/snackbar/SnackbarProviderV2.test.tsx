import { act, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { ThemeProvider } from '../../theme';
import { useSnackbars } from './SnackbarContext';
import { SnackbarProviderV2 } from './SnackbarProviderV2';

const Root = ({ children }: { children: ReactNode }) => (
  <ThemeProvider>
    <SnackbarProviderV2>{children}</SnackbarProviderV2>
  </ThemeProvider>
);
const advance = (time: number) => act(async () => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows only the latest message, for its full duration', async () => {
  const { result } = await renderHook(useSnackbars, { wrapper: Root });
  await act(async () => result.current.showSnackbar('Shared', { type: 'success' }));
  await advance(3000);
  await act(async () => result.current.showSnackbar('Cancelled', { type: 'error' }));
  expect(screen.queryByText('Shared')).toBeNull();

  await advance(3000);
  expect(screen.getByText('Cancelled')).toBeOnTheScreen();
  await advance(1000);
  expect(screen.queryByText('Cancelled')).toBeNull();
});

it('names the missing provider', async () => {
  await expect(renderHook(useSnackbars)).rejects.toThrow('SnackbarProviderV2');
});
