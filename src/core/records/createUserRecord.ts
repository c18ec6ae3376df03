import { makeVar, type ReactiveVar } from '@apollo/client';

const resets = new Set<() => void>();

/**
 * An observable record about the signed-in user: it goes back to its initial value at sign-out.
 * Records about the phone or the app itself are plain reactive variables.
 */
export function createUserRecord<Value>(initial: Value): ReactiveVar<Value> {
  const record = makeVar(initial);
  resets.add(() => record(initial));
  return record;
}

export function resetUserRecords() {
  resets.forEach((reset) => reset());
}
