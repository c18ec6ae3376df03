/** Lets Node import the app's modules that need neither a phone nor a browser. */
import { registerHooks } from 'node:module';

registerHooks({
  resolve(name, context, next) {
    // Build settings are irrelevant here.
    if (name === '@/platform/deployment') {
      return { url: 'data:text/javascript,export const deployment = {}', shortCircuit: true };
    }
    // The app's own imports have no file extensions.
    for (const ending of ['.ts', '/index.ts']) {
      try {
        return next(name + ending, context);
      } catch {
        // Try the other ending, or the name as it is.
      }
    }
    return next(name, context);
  },
});
