import { fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable, Text, View, type ViewInstance } from 'react-native';

import { ThemeProvider } from '../../theme';
import { PopOver, type PopOverProps } from './PopOver';
import { usePopOver } from './PopOverContext';
import { PopOverProvider } from './PopOverProvider';

const calls: string[] = [];
const log = (name: string) => () => void calls.push(name);

function Content() {
  const { hidePopOver } = usePopOver();
  return <Text onPress={hidePopOver}>Choose</Text>;
}

async function renderPopOver(props: Partial<PopOverProps> = {}) {
  await render(
    <PopOverProvider>
      <PopOver
        content={<Content />}
        onPopOverOpen={log('open')}
        onPopOverClose={log('close')}
        {...props}
      >
        <Pressable onPress={log('anchor')}>
          <Text>Anchor</Text>
        </Pressable>
      </PopOver>
    </PopOverProvider>,
    { wrapper: ThemeProvider },
  );
  await fireEvent.press(screen.getByText('Anchor'));
}

beforeEach(() => {
  calls.length = 0;
  jest
    .spyOn(View.prototype as ViewInstance, 'measureInWindow')
    .mockImplementation((done) => done(16, 100, 300, 48));
});

it('opens on press, and keeps the anchor’s handler', async () => {
  await renderPopOver();
  expect(calls).toEqual(['anchor', 'open']);
  expect(screen.getByText('Choose')).toBeOnTheScreen();
});

it('calls `onPopOverClose` only if dismissed from outside', async () => {
  await renderPopOver();
  await fireEvent.press(screen.getByText('Choose'));
  expect(screen.queryByText('Choose')).toBeNull();
  expect(calls).toEqual(['anchor', 'open']);

  await fireEvent.press(screen.getByText('Anchor'));
  await fireEvent.press(screen.getByTestId('tivra-uikit-pop-over-outside'));
  expect(screen.queryByText('Choose')).toBeNull();
  expect(calls.at(-1)).toBe('close');
});

it('stays closed while disabled', async () => {
  await renderPopOver({ disabled: true });
  expect(calls).toEqual(['anchor']);
  expect(screen.queryByText('Choose')).toBeNull();
});
