import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { useContext, type ReactNode } from 'react';
import { AccessibilityInfo, AppState, type AppStateStatus } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';

import { ThemeProvider } from '@tivra-uikit';
import { BottomSnackbarContext } from './BottomSnackbarContext';
import { BottomSnackbarManager } from './BottomSnackbarManager';
import { SnackbarType } from './snackbarTypes';

function App({ children }: { children: ReactNode }) {
  return (
    <GestureHandlerRootView>
      <ThemeProvider>
        <BottomSnackbarManager>{children}</BottomSnackbarManager>
      </ThemeProvider>
    </GestureHandlerRootView>
  );
}

async function renderManager() {
  const { result } = await renderHook(() => useContext(BottomSnackbarContext), { wrapper: App });
  return result;
}

let manager: Awaited<ReturnType<typeof renderManager>>;
const shownIds = () => manager.current.snackbars.map(({ id }) => id);
const advance = (time: number) => act(async () => jest.advanceTimersByTime(time));

beforeEach(async () => {
  jest.useFakeTimers();
  manager = await renderManager();
});
afterEach(() => jest.useRealTimers());

test('hides a snackbar by id, or the latest one without an id', async () => {
  const ids = await act(async () =>
    ['first', 'offline', 'last'].map((text) =>
      manager.current.showBottomSnackbar(text, SnackbarType.Error, { permanent: true }),
    ),
  );
  expect(ids).toEqual([0, 1, 2]);

  await act(async () => manager.current.hideBottomSnackbar(ids[1]));
  expect(shownIds()).toEqual([0, 2]);
  await act(async () => manager.current.hideBottomSnackbar(ids[1]));
  expect(shownIds()).toEqual([0, 2]);
  await act(async () => manager.current.hideBottomSnackbar());
  expect(shownIds()).toEqual([0]);
  await act(async () => manager.current.hideBottomSnackbar(0));
  await act(async () => manager.current.hideBottomSnackbar());
  expect(manager.current.isSnackbarShown).toBe(false);
});

test('snackbars time out separately, permanent ones stay', async () => {
  await act(async () => manager.current.showBottomSnackbar('a', SnackbarType.Success));
  await act(async () =>
    manager.current.showBottomSnackbar('b', SnackbarType.Info, { permanent: true }),
  );
  await advance(2000);
  await act(async () => manager.current.showBottomSnackbar('c', SnackbarType.Success));

  await advance(3900);
  expect(shownIds()).toEqual([0, 1, 2]);
  await advance(200);
  expect(shownIds()).toEqual([1, 2]);
  await advance(2000);
  expect(shownIds()).toEqual([1]);
  await advance(60_000);
  expect(shownIds()).toEqual([1]);
});

test('runs an action once, even if pressed again during the exit animation', async () => {
  const undo = jest.fn();
  await act(async () =>
    manager.current.showBottomSnackbar(
      'Archived',
      SnackbarType.Archive,
      undefined,
      null,
      null,
      undo,
      'Undo',
    ),
  );
  await advance(4500);
  await fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  expect(undo).toHaveBeenCalledTimes(1);

  await advance(900);
  expect(shownIds()).toEqual([0]);
  await advance(200);
  expect(shownIds()).toEqual([]);
});

test('with a screen reader, an action stays until the next snackbar', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  const archive = () => manager.current.showBottomSnackbar('Archived', SnackbarType.Archive);
  await act(async () => archive());
  await act(async () => manager.current.showBottomSnackbar('Saved', SnackbarType.Success));
  await act(async () => archive());
  await advance(60_000);
  expect(shownIds()).toEqual([2]);

  const dismiss = { nativeEvent: { actionName: 'dismiss' } };
  await fireEvent(screen.getByRole('button'), 'accessibilityAction', dismiss);
  await advance(1000);
  expect(shownIds()).toEqual([]);
});

test('pauses timeouts while the app is in the background', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await act(async () => manager.current.showBottomSnackbar('Not sent', SnackbarType.Error));
  const changeAppState = (state: AppStateStatus) =>
    act(async () => listen.mock.calls.forEach(([, listener]) => listener(state)));
  await changeAppState('background');
  await advance(60_000);
  await changeAppState('active');
  await advance(4900);
  expect(shownIds()).toEqual([0]);
  await advance(1200);
  expect(shownIds()).toEqual([]);
});

test.each([
  { distance: 60, remaining: [0] },
  { distance: -60, remaining: [0] },
  { distance: 61, remaining: [] },
  { distance: -61, remaining: [] },
])('a swipe of $distance points leaves $remaining', async ({ distance, remaining }) => {
  await act(async () => manager.current.showBottomSnackbar('Saved', SnackbarType.Success));
  await act(async () =>
    fireGestureHandler(getByGestureTestId('tivra-component-snackbar-swipe'), [
      { translationX: 0 },
      { translationX: distance },
    ]),
  );
  await advance(0);
  expect(shownIds()).toEqual(remaining);
});
