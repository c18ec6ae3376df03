import { fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable, Text, View, type ViewInstance } from 'react-native';

import { ThemeProvider } from '../../theme';
import { PopOver, type PopOverProps } from './PopOver';
import { usePopOver } from './PopOverContext';
import { PopOverProvider } from './PopOverProvider';

const notices: string[] = [];
const note = (notice: string) => () => void notices.push(notice);

function Content() {
  const { hidePopOver } = usePopOver();
  return <Text onPress={hidePopOver}>Choose</Text>;
}

async function renderPopOver(props: Partial<PopOverProps> = {}) {
  await render(
    <PopOverProvider>
      <PopOver
        content={<Content />}
        onPopOverOpen={note('open')}
        onPopOverClose={note('close')}
        {...props}
      >
        <Pressable onPress={note('anchor')}>
          <Text>Anchor</Text>
        </Pressable>
      </PopOver>
    </PopOverProvider>,
    { wrapper: ThemeProvider },
  );
  await fireEvent.press(screen.getByText('Anchor'));
}

beforeEach(() => {
  notices.length = 0;
  jest
    .spyOn(View.prototype as ViewInstance, 'measureInWindow')
    .mockImplementation((done) => done(16, 100, 300, 48));
});

it('opens on press, and keeps the anchor’s handler', async () => {
  await renderPopOver();
  expect(notices).toEqual(['anchor', 'open']);
  expect(screen.getByText('Choose')).toBeOnTheScreen();
});

it('calls `onPopOverClose` only if dismissed from outside', async () => {
  await renderPopOver();
  await fireEvent.press(screen.getByText('Choose'));
  expect(screen.queryByText('Choose')).toBeNull();
  expect(notices).toEqual(['anchor', 'open']);

  await fireEvent.press(screen.getByText('Anchor'));
  await fireEvent.press(screen.getByTestId('tivra-uikit-pop-over-outside'));
  expect(screen.queryByText('Choose')).toBeNull();
  expect(notices.at(-1)).toBe('close');
});

it('stays closed while disabled', async () => {
  await renderPopOver({ disabled: true });
  expect(notices).toEqual(['anchor']);
  expect(screen.queryByText('Choose')).toBeNull();
});
