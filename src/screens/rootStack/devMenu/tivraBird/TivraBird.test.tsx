import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { initialTivraBirdStates, tivraBirdStatesVar } from '@/core/state';
import { ThemeProvider } from '@tivra-uikit';

import { TivraBird } from './TivraBird';

const START = initialTivraBirdStates.birdState.y;
const birdY = () => tivraBirdStatesVar().birdState.y;
const press = (part: string) => fireEvent.press(screen.getByTestId(`tivra-bird-${part}`));

jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });

/** In small steps, so that the game renders in between. */
async function wait(ms: number) {
  for (let passed = 0; passed < ms; passed += 10) {
    await act(async () => jest.advanceTimersByTime(10));
  }
}

beforeEach(async () => {
  tivraBirdStatesVar(initialTivraBirdStates);
  await render(
    <ThemeProvider>
      <NavigationContainer>
        <TivraBird />
      </NavigationContainer>
    </ThemeProvider>,
  );
});

test('the bird falls once started; a tap lifts and briefly holds it', async () => {
  await wait(1000);
  expect(birdY()).toBe(START);

  await press('start');
  await wait(300);
  expect(birdY()).toBe(START + 60);

  await press('game');
  await wait(290);
  expect(birdY()).toBe(START + 20);
  await wait(10);
  expect(birdY()).toBe(START + 40);
});

test('a pause freezes everything, including the delay after a jump', async () => {
  await press('start');
  await press('game');
  await press('pause');
  await wait(5000);
  await press('game');
  expect(birdY()).toBe(START - 40);
  expect(screen.getByTestId('tivra-bird-score')).toHaveTextContent('0');

  await press('pause');
  await wait(110);
  expect(tivraBirdStatesVar().state).toBe('running');
  expect(birdY()).toBe(START - 20);
});

test('a run ends below the screen; the high score is kept', async () => {
  await press('start');
  await wait(1000);
  const { birdState } = initialTivraBirdStates;
  await act(async () => {
    tivraBirdStatesVar({ ...tivraBirdStatesVar(), birdState: { ...birdState, y: 5000 } });
  });
  expect(tivraBirdStatesVar().state).toBe('running');

  await wait(500);
  expect(tivraBirdStatesVar()).toEqual({ ...initialTivraBirdStates, score: 40 });
  expect(screen.getByText('High Score : 40')).toBeOnTheScreen();
  expect(screen.getByTestId('tivra-bird-score')).toHaveTextContent('0');
  expect(screen.queryAllByTestId('tivra-bird-pipe')).toEqual([]);

  await press('start');
  await wait(500);
  await fireEvent.press(screen.getByTestId('tivra-uikit-back-header-touchable'));
  expect(tivraBirdStatesVar()).toEqual({ ...initialTivraBirdStates, score: 40 });
});
