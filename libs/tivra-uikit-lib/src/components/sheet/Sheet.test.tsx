import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { ThemeProvider } from '../../theme';
import { Sheet, type SheetRef } from './Sheet';
import { SheetHost } from './SheetHost';

test('nothing of a sheet outlives its owner, even if it has not risen yet', async () => {
  const sheet = createRef<SheetRef>();
  const App = ({ hasOwner = true }) => (
    <GestureHandlerRootView>
      <ThemeProvider>
        <SheetHost>
          {hasOwner && (
            <Sheet ref={sheet}>
              <Text>Content</Text>
            </Sheet>
          )}
        </SheetHost>
      </ThemeProvider>
    </GestureHandlerRootView>
  );
  const { rerender } = await render(<App />);
  await act(() => sheet.current?.present());
  await screen.findByText('Content');
  await rerender(<App hasOwner={false} />);
  expect(screen.queryByText('Content')).toBeNull();
});
