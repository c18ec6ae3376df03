import { act, render, screen } from '@testing-library/react-native';
import { use, type ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { AuthContext } from '@/core/session';
import { BottomSnackbarContext, SnackbarContext, SnackbarType } from '@qirv-uikit';
import { ThemeProvider, useSnackbars } from '@tivra-uikit';

import { Snackbars } from './Snackbars';

type ShowMessage = (text: string) => void;

/** Passes the functions that show a snackbar, as a screen would capture them at that moment. */
function CaptureShow({ children }: { children: (show: ShowMessage[]) => ReactNode }) {
  const { showBottomSnackbar } = use(BottomSnackbarContext);
  const { showSnackbar } = use(SnackbarContext);
  const newerKit = useSnackbars();
  return children([
    (text) => void showBottomSnackbar(text, SnackbarType.Info, { permanent: true }),
    (text) => void showSnackbar(text, SnackbarType.Error),
    (text) => newerKit.showSnackbar(text),
  ]);
}

test('drops the snackbars of a session that has ended', async () => {
  let show: ShowMessage[] = [];
  const noop = async () => undefined;
  const app = (isSignout: boolean) => (
    <GestureHandlerRootView>
      <ThemeProvider>
        <AuthContext value={{ loading: false, isSignout, signIn: noop, signOut: noop }}>
          <Snackbars>
            <CaptureShow>{(current) => void (show = current)}</CaptureShow>
          </Snackbars>
        </AuthContext>
      </ThemeProvider>
    </GestureHandlerRootView>
  );
  const showInAll = (functions: ShowMessage[], text: string) =>
    act(async () => functions.forEach((showMessage) => showMessage(text)));
  const { rerender } = await render(app(false));
  const showFromOldSession = show;
  await showInAll(showFromOldSession, 'Archived');
  expect(screen.getAllByText('Archived')).toHaveLength(3);

  await rerender(app(true));
  expect(screen.queryByText('Archived')).toBeNull();
  await showInAll(show, 'Face ID is off');
  await rerender(app(false));
  await showInAll(showFromOldSession, 'Not ordered');
  expect(screen.queryByText('Not ordered')).toBeNull();
  expect(screen.getAllByText('Face ID is off')).toHaveLength(3);
});
