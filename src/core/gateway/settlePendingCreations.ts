import { debounceTime } from 'rxjs';

import { appFeaturesVar } from '../state/appFeatures';
import { pollForCreation, type CreationKind } from './createOnce';
import { enqueue, isQueueBusy } from './enqueue';
import type { MutationClient } from './mutationClient';
import { openPendingCreations, outcomeUnknown } from './pendingCreations';
import { OUTCOME_TIMEOUT } from './timeouts';

/** Calls `settle` a while after an outcome has stayed unknown. Returns the unsubscribe function. */
export function watchUnknownOutcomes(settle: () => void): () => void {
  const subscription = outcomeUnknown.pipe(debounceTime(OUTCOME_TIMEOUT)).subscribe(settle);
  return () => subscription.unsubscribe();
}

/**
 * Looks up every pending creation whose outcome the user doesn't know, and reports it: the app may
 * have been closed before the response came. If the user presses for the same thing meanwhile, that
 * press reports the outcome instead.
 */
export async function settlePendingCreations(
  client: MutationClient,
  kinds: readonly CreationKind[],
  onSettled: (kind: CreationKind, isDone: boolean) => void,
): Promise<void> {
  const store = await openPendingCreations();
  const settle = (queueKey: string) =>
    enqueue(queueKey, 'settle', async (isLast) => {
      const record = (await store.read())[queueKey];
      const kind = kinds.find(({ name }) => name === record?.kind);
      if (!record || record.successReportedAt || !kind) return;
      const created = await pollForCreation(client, kind, store, record).catch(() => undefined);
      // In the background the user would miss the message. The return to the app looks it up again.
      if (!isLast() || appFeaturesVar().appState === 'background') return;
      if (!created) return outcomeUnknown.next();
      const isDone = created.length > 0;
      // If nothing is found before the deadline, the user has already cancelled it.
      const hasFailed = !isDone && Date.now() >= record.deadline;
      const shouldReport = isDone || (hasFailed && !record.isFailureReported);
      // The record stays. If the user misses the message because they have the form open, the
      // next press repeats it. If the gateway takes even longer, the next press or the next
      // start notices.
      const report = isDone ? { successReportedAt: Date.now() } : { isFailureReported: true };
      await store.set(queueKey, shouldReport ? { ...record, ...report } : undefined);
      if (!shouldReport) return;
      if (isDone) void kind.refresh(client, record.params as never);
      onSettled(kind, isDone);
    });
  const queueKeys = Object.keys(await store.read());
  // A press in progress reports its outcome itself.
  await Promise.all(queueKeys.filter((queueKey) => !isQueueBusy(queueKey)).map(settle));
}
