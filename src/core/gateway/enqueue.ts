import { OpenIdConnectTools } from '../session/OpenIdConnectTools';

const tools = OpenIdConnectTools.getInstance();

type Task = { content: string; result: Promise<unknown> };

const lastTasks = new Map<string, Task>();

const ignore = () => undefined;

const withSession = (queueKey: string) => `${tools.session} ${queueKey}`;

/** Whether any work with this key is running. */
export const isQueueBusy = (queueKey: string) => lastTasks.has(withSession(queueKey));

/**
 * Runs work with the same key one after the other, across all screens. If the last one in the queue
 * has the same content, both share its result. `isLast` tells whether nothing is queued behind.
 */
export function enqueue<Result>(
  queueKey: string,
  content: unknown,
  work: (isLast: () => boolean) => Promise<Result>,
): Promise<Result> {
  const key = withSession(queueKey);
  const last = lastTasks.get(key);
  const task: Task = { content: JSON.stringify(content) ?? '', result: Promise.resolve() };
  // The same key and content always have the same type of result.
  if (last?.content === task.content) return last.result as Promise<Result>;
  const isLast = () => lastTasks.get(key) === task;
  lastTasks.set(key, task);
  const run = () => work(isLast);
  const result = (last ? last.result.then(ignore, ignore).then(run) : run()).finally(() => {
    if (isLast()) lastTasks.delete(key);
  });
  task.result = result;
  return result;
}
