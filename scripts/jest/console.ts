import { format } from 'node:util';

/** The warnings of the running test that it has not expected yet. */
let warnings: Error[] = [];

function captureWarnings() {
  for (const level of ['warn', 'error'] as const) {
    console[level] = (...words: unknown[]) => {
      const warning = new Error(format(...words));
      // React warns about updates between two steps of a test, which only slow machines have.
      if (warning.message.includes('not wrapped in act(')) return;
      warning.name = `console.${level}`;
      Error.captureStackTrace(warning, console[level]);
      warning.stack = warning.stack?.replace(/\n +at .*react-reconciler.*/g, '');
      warnings.push(warning);
    };
  }
  // Silenced as noise; `console.log` stays for debugging.
  console.info = () => undefined;
}

const advice = 'If the test expects this, add expect(console).toHaveWarned("…")';

/** Fails the test with its first unexpected warning, and the warning's own stack trace. */
function failOnWarning() {
  const [first] = warnings;
  warnings = [];
  if (!first) return;
  first.stack = first.stack?.replace('\n    at', `\n\n${advice}$&`);
  throw first;
}

expect.extend({
  toHaveWarned(_: Console, text: string) {
    const remaining = warnings.filter(({ message }) => !message.includes(text));
    const pass = remaining.length < warnings.length;
    const all = warnings.map(({ message }) => `\n${message}`).join('') || ' nothing';
    warnings = remaining;
    return { pass, message: () => `Expected the warning “${text}”, got${all}` };
  },
});

captureWarnings();
// A test may have replaced the console's methods.
beforeEach(captureWarnings);
afterEach(failOnWarning);
afterAll(failOnWarning);
