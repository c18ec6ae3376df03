import { makeVar, type ReactiveVar } from '@apollo/client';

const resets = new Set<() => void>();

/**
 * A reactive variable for data about the signed-in user: it is reset at sign-out. For data about
 * the phone or the app itself, use `makeVar`.
 */
export function createUserVar<Value>(initial: Value): ReactiveVar<Value> {
  const userVar = makeVar(initial);
  resets.add(() => userVar(initial));
  return userVar;
}

export function resetUserVars() {
  resets.forEach((reset) => reset());
}
