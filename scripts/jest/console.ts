import { format } from 'node:util';

/** The warnings of the running test that it has not expected yet. */
let warnings: Error[] = [];

function listen() {
  for (const level of ['warn', 'error'] as const) {
    console[level] = (...words: unknown[]) => {
      const warning = new Error(format(...words));
      // React says this of any change between two steps of a test: only a slow machine has them.
      if (warning.message.includes('not wrapped in act(')) return;
      warning.name = `console.${level}`;
      Error.captureStackTrace(warning, console[level]);
      warning.stack = warning.stack?.replace(/\n +at .*react-reconciler.*/g, '');
      warnings.push(warning);
    };
  }
  // What is no warning is of no interest here; `console.log` stays for whoever looks for a fault.
  console.info = () => undefined;
}

const advice = 'A test that expects this says so: expect(console).toHaveWarned("…")';

/** An unexpected warning fails its test, and shows where it comes from. */
function complain() {
  const [first] = warnings;
  warnings = [];
  if (!first) return;
  first.stack = first.stack?.replace('\n    at', `\n\n${advice}$&`);
  throw first;
}

expect.extend({
  toHaveWarned(_: Console, words: string) {
    const others = warnings.filter(({ message }) => !message.includes(words));
    const pass = others.length < warnings.length;
    const all = warnings.map(({ message }) => `\n${message}`).join('') || ' nothing';
    warnings = others;
    return { pass, message: () => `Expected the warning “${words}”, got${all}` };
  },
});

listen();
// A test may have put something else in their place.
beforeEach(listen);
afterEach(complain);
afterAll(complain);
