import { getScreenTransition, type Screens } from './getScreenTransition';

const animations = { Card: undefined, Sheet: 'slide_from_bottom', Step: 'fade', Still: 'none' };

/** Creates a stack by screen names. The same name at another index is another screen. */
const stack = (...names: (keyof typeof animations)[]): Screens => ({
  routes: names.map((name, index) => ({ key: `${name}-${index}` })),
  descriptors: Object.fromEntries(
    names.map((name, index) => [
      `${name}-${index}`,
      { options: { animation: animations[name] as 'fade' } },
    ]),
  ),
});

test.each([
  ['none if the screen stays', stack('Card'), stack('Card'), undefined],
  ['a push', stack('Card'), stack('Card', 'Card'), 'push'],
  ['a pop', stack('Card', 'Card'), stack('Card'), 'pop'],
  ['a pop over several', stack('Card', 'Step', 'Card'), stack('Card'), 'pop'],
  ['a replaced screen', stack('Card', 'Card'), stack('Card', 'Sheet'), 'rise'],
  ['a rising sheet', stack('Card'), stack('Card', 'Sheet'), 'rise'],
  ['a sinking sheet', stack('Card', 'Sheet'), stack('Card'), 'sink'],
  ['a fading step', stack('Step'), stack('Step', 'Step'), 'fade'],
  ['an unanimated screen', stack('Card'), stack('Card', 'Still'), undefined],
])('%s', (_, before, after, transition) => {
  expect(getScreenTransition(before, after)).toBe(transition);
});
