import { act, render, screen } from '@testing-library/react-native';
import { use, type ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { AuthContext } from '@/core/session';
import { BottomSnackbarContext, SnackbarContext, SnackbarType } from '@qirv-uikit';
import { ThemeProvider, useSnackbars } from '@tivra-uikit';

import { Snackbars } from './Snackbars';

type Tell = (text: string) => void;

/** Passes on the functions that a screen would have captured at that moment. */
function Teller({ children }: { children: (tell: Tell[]) => ReactNode }) {
  const { showBottomSnackbar } = use(BottomSnackbarContext);
  const { showSnackbar } = use(SnackbarContext);
  const newer = useSnackbars();
  return children([
    (text) => void showBottomSnackbar(text, SnackbarType.Info, { permanent: true }),
    (text) => void showSnackbar(text, SnackbarType.Error),
    (text) => newer.showSnackbar(text),
  ]);
}

test('drops a session’s messages once it has ended', async () => {
  let tell: Tell[] = [];
  const nothing = async () => undefined;
  const app = (isSignout: boolean) => (
    <GestureHandlerRootView>
      <ThemeProvider>
        <AuthContext value={{ loading: false, isSignout, signIn: nothing, signOut: nothing }}>
          <Snackbars>
            <Teller>{(current) => void (tell = current)}</Teller>
          </Snackbars>
        </AuthContext>
      </ThemeProvider>
    </GestureHandlerRootView>
  );
  const tellAll = (all: Tell[], text: string) => act(async () => all.forEach((one) => one(text)));
  const { rerender } = await render(app(false));
  const earlier = tell;
  await tellAll(earlier, 'Archived');
  expect(screen.getAllByText('Archived')).toHaveLength(3);

  await rerender(app(true));
  expect(screen.queryByText('Archived')).toBeNull();
  await tellAll(tell, 'Face ID is off');
  await rerender(app(false));
  await tellAll(earlier, 'Not ordered');
  expect(screen.queryByText('Not ordered')).toBeNull();
  expect(screen.getAllByText('Face ID is off')).toHaveLength(3);
});
