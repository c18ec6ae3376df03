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
  ['nothing, when the open screen stays', stack('Card'), stack('Card'), undefined],
  ['a push', stack('Card'), stack('Card', 'Card'), 'push'],
  ['a way back', stack('Card', 'Card'), stack('Card'), 'pop'],
  ['a way back over several', stack('Card', 'Step', 'Card'), stack('Card'), 'pop'],
  ['another in its place', stack('Card', 'Card'), stack('Card', 'Sheet'), 'rise'],
  ['one that rises', stack('Card'), stack('Card', 'Sheet'), 'rise'],
  ['one that sinks again', stack('Card', 'Sheet'), stack('Card'), 'sink'],
  ['a step that fades', stack('Step'), stack('Step', 'Step'), 'fade'],
  ['one that wants no motion', stack('Card'), stack('Card', 'Still'), undefined],
])('%s', (_, before, after, move) => {
  expect(getScreenTransition(before, after)).toBe(move);
});
