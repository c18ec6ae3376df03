import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { ThemeProvider } from '../../theme';
import { Sheet, type SheetRef } from './Sheet';
import { SheetHost } from './SheetHost';

test('unmounts with its owner, even during the opening animation', async () => {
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
