/** Lets Node import the app's modules that need neither a phone nor a browser. */
import { registerHooks } from 'node:module';

registerHooks({
  resolve(name, context, next) {
    // The settings of whoever runs this are no matter here.
    if (name === '@/platform/deployment') {
      return { url: 'data:text/javascript,export const deployment = {}', shortCircuit: true };
    }
    // The app's own imports name no file endings.
    for (const ending of ['.ts', '/index.ts']) {
      try {
        return next(name + ending, context);
      } catch {
        // It has the other one, or is complete.
      }
    }
    return next(name, context);
  },
});
