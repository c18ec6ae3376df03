import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import type { PanGesture } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';

import { ThemeProvider } from '@tivra-uikit';
import { BottomSnackbarContext, type BottomSnackbarContextValue } from './BottomSnackbarContext';
import { BottomSnackbarManager } from './BottomSnackbarManager';
import { SnackbarType } from './snackbarTypes';

let manager: BottomSnackbarContextValue;

function Screen() {
  manager = useContext(BottomSnackbarContext);
  return null;
}

const shownIds = () => manager.snackbars.map(({ id }) => id);
const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));

beforeEach(async () => {
  jest.useFakeTimers();
  await render(
    <ThemeProvider>
      <BottomSnackbarManager>
        <Screen />
      </BottomSnackbarManager>
    </ThemeProvider>,
  );
});
afterEach(() => jest.useRealTimers());

test('whoever shows a notice can take down that one and no other', async () => {
  const ids = await act(async () =>
    ['first', 'offline', 'last'].map((text) =>
      manager.showBottomSnackbar(text, SnackbarType.Error, { permanent: true }),
    ),
  );
  expect(ids).toEqual([0, 1, 2]);

  await act(async () => manager.hideBottomSnackbar(ids[1]));
  expect(shownIds()).toEqual([0, 2]);
  await act(async () => manager.hideBottomSnackbar(ids[1]));
  expect(shownIds()).toEqual([0, 2]);
  await act(async () => manager.hideBottomSnackbar());
  expect(shownIds()).toEqual([0]);
  await act(async () => manager.hideBottomSnackbar(0));
  await act(async () => manager.hideBottomSnackbar());
  expect(manager.isSnackbarShown).toBe(false);
});

test('each bar leaves by its own time, a permanent one stays', async () => {
  await act(async () => manager.showBottomSnackbar('a', SnackbarType.Success));
  await act(async () => manager.showBottomSnackbar('b', SnackbarType.Info, { permanent: true }));
  await pass(2000);
  await act(async () => manager.showBottomSnackbar('c', SnackbarType.Success));

  await pass(3900);
  expect(shownIds()).toEqual([0, 1, 2]);
  await pass(200);
  expect(shownIds()).toEqual([1, 2]);
  await pass(2000);
  expect(shownIds()).toEqual([1]);
  await pass(60_000);
  expect(shownIds()).toEqual([1]);
});

test('an action runs once, however often it is pressed while its bar leaves', async () => {
  const undo = jest.fn();
  await act(async () =>
    manager.showBottomSnackbar(
      'Archived',
      SnackbarType.Archive,
      undefined,
      null,
      null,
      undo,
      'Undo',
    ),
  );
  await pass(4500);
  await fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  expect(undo).toHaveBeenCalledTimes(1);

  await pass(900);
  expect(shownIds()).toEqual([0]);
  await pass(200);
  expect(shownIds()).toEqual([]);
});

test.each([
  { distance: 60, left: [0] },
  { distance: -60, left: [0] },
  { distance: 61, left: [] },
  { distance: -61, left: [] },
])('after a swipe of $distance points, $left is left', async ({ distance, left }) => {
  await act(async () => manager.showBottomSnackbar('Saved', SnackbarType.Success));
  await act(async () =>
    fireGestureHandler<PanGesture>(getByGestureTestId('tivra-component-snackbar-swipe'), [
      { translationX: 0 },
      { translationX: distance },
    ]),
  );
  await pass(0);
  expect(shownIds()).toEqual(left);
});
