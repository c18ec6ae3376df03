import { debounceTime } from 'rxjs';

import { appFeaturesVar } from '../state/appFeatures';
import { pollForCreation, type CreationKind } from './createOnce';
import { enqueue, isQueueBusy } from './enqueue';
import type { MutationClient } from './mutationClient';
import { openPendingCreations, outcomeUnknown } from './pendingCreations';
import { OUTCOME_TIMEOUT } from './timeouts';

/** Calls `settle` a while after an outcome has stayed unknown. Returns the unsubscribe function. */
export function watchUnknownOutcomes(settle: () => void): () => void {
  const watching = outcomeUnknown.pipe(debounceTime(OUTCOME_TIMEOUT)).subscribe(settle);
  return () => watching.unsubscribe();
}

/**
 * Looks up every pending creation whose outcome the user doesn't know, and reports it: the app may
 * have been closed before the response came. Leaves it to a press on the same thing, if there is
 * one: that looks it up itself.
 */
export async function settlePendingCreations(
  client: MutationClient,
  kinds: readonly CreationKind[],
  onSettled: (kind: CreationKind, isDone: boolean) => void,
): Promise<void> {
  const store = await openPendingCreations();
  const settle = (name: string) =>
    enqueue(name, 'settle', async (isLast) => {
      const record = (await store.read())[name];
      const kind = kinds.find((one) => one.name === record?.kind);
      if (!record || record.successReportedAt || !kind) return;
      const found = await pollForCreation(client, kind, store, record).catch(() => undefined);
      // In the background the user would miss the message. The return to the app looks it up again.
      if (!isLast() || appFeaturesVar().appState === 'background') return;
      if (!found) return outcomeUnknown.next();
      const isDone = found.length > 0;
      // Finding nothing this early means: created, and cancelled since. The user knows that.
      const isOpen = Date.now() < record.deadline;
      const isNews = isDone || !(isOpen || record.isFailureReported);
      // The record stays. If the user misses the message because they have the form open, the
      // next press repeats it. If the gateway takes even longer, the next press or the next
      // start notices.
      const told = isDone ? { successReportedAt: Date.now() } : { isFailureReported: true };
      await store.set(name, isNews ? { ...record, ...told } : undefined);
      if (!isNews) return;
      if (isDone) void kind.refresh(client, record.params as never);
      onSettled(kind, isDone);
    });
  const names = Object.keys(await store.read());
  // A press in progress reports its outcome itself.
  await Promise.all(names.filter((name) => !isQueueBusy(name)).map(settle));
}
