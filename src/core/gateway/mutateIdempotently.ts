import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { getOperationAST } from 'graphql';

import { enqueue } from './enqueue';
import { getPartialData, isRefused, isUnknownType, RefusedError } from './errors';
import type { MutationClient } from './mutationClient';
import { pollFor, UnknownOutcomeError } from './pollFor';
import { canSend } from './reachability';
import { getMutationDeadline, MAX_SEND_DELAY, MUTATION_LIFETIME } from './timeouts';

type Falsy = false | null | undefined | '';

const errorTypes: readonly unknown[] = ['GiftError', 'GestionError', 'CommunicationError'];

/** The gateway refuses with `false`, with an error code, or with one of its error types. */
function isRefusal(value: unknown): boolean {
  if (value === false) return true;
  if (typeof value !== 'object' || value === null) return false;
  if ('code' in value) return Boolean(value.code);
  return '__typename' in value && errorTypes.includes(value.__typename);
}

class AmbiguousResponseError extends Error {
  override name = 'AmbiguousResponseError';
}

/** The error to throw once it is certain that nothing has been done. */
export const toDefiniteError = (error: unknown) =>
  error instanceof AmbiguousResponseError ? new RefusedError('Not carried out') : error;

export type MutationRequest<Data, Result> = {
  client: MutationClient;
  mutation: DocumentNode;
  variables: OperationVariables;
  /** When the user pressed. */
  requestedAt: number;
  /** Returns something truthy if the response confirms that it is done. */
  done: (response: Data) => Result | Falsy;
};

/** Returns the result of `done`. After any error but a refusal, the outcome is unknown. */
export async function send<Data, Result>({
  client,
  mutation,
  variables,
  requestedAt,
  done,
}: MutationRequest<Data, Result>): Promise<Result> {
  if (Date.now() > requestedAt + MAX_SEND_DELAY)
    throw new RefusedError('The request expired before it was sent');
  const readResult = (response: object | null | undefined) => {
    const values = Object.values(response ?? {});
    if (values.some(isRefusal)) throw new RefusedError('The gateway refused the mutation');
    if (values.some(isUnknownType)) return undefined;
    return response && done(response as Data);
  };
  let result: Result | Falsy;
  try {
    result = readResult((await client.mutate<object>({ mutation, variables })).data);
  } catch (error) {
    result = readResult(getPartialData(error));
    if (!result) throw error;
  }
  if (!result) throw new AmbiguousResponseError('The response does not confirm the outcome');
  return result;
}

type IdempotentMutationOptions<Data, Result> = Pick<MutationRequest<Data, Result>, 'done'> & {
  /**
   * Changes with the same key run one after the other; by default, it is the operation's name. Pass
   * the id of what is changed if other mutations change it too, or if this one can change several
   * things. Leave it out if no other mutation may delay this one, such as blocking a stolen card.
   */
  queueKey?: string;
  /** Reads the current state. If it is the wanted one, returns the same as `done` would. */
  find?: () => Promise<Result | Falsy>;
};

/** `couldSend` is false if the phone has no network: the request then never leaves it. */
async function attempt<Data, Result>(
  request: MutationRequest<Data, Result>,
  find: IdempotentMutationOptions<Data, Result>['find'],
  couldSend = canSend(),
): Promise<Result> {
  const sentAt = Date.now();
  try {
    return await send(request);
  } catch (error) {
    const wasRefused = isRefused(error);
    const deadline = couldSend ? getMutationDeadline(sentAt, error) : 0;
    if (!find) throw wasRefused ? error : new UnknownOutcomeError(true, error, deadline);
    // The refusal may only mean that an earlier attempt, whose response got lost, has succeeded.
    const lookUp = wasRefused ? find() : pollFor(find, deadline);
    const result = await lookUp.catch((cause: unknown) => {
      throw wasRefused || !couldSend ? error : new UnknownOutcomeError(true, cause, deadline);
    });
    if (result) return result;
    // The request was never sent, and the connection is back: `find` got a response. Locking a lost
    // card must not need a second press.
    if (!wasRefused && !couldSend) return attempt(request, find, true);
    throw toDefiniteError(error);
  }
}

/** Changes with an unknown outcome, by session and queue key. */
const unknownOutcomes = new Map<string, { content: string; deadline: number }>();

/**
 * An earlier change with other values may still be carried out after this one and overwrite it.
 * Waits until it no longer can, and checks which of the two has won.
 */
async function waitForEarlierMutation(deadline: number, find: () => Promise<unknown>) {
  // The clock may have been set back meanwhile.
  const delay = Math.min(deadline - Date.now(), MUTATION_LIFETIME);
  if (delay <= 0) return;
  await new Promise((resolve) => setTimeout(resolve, delay));
  const isInEffect = await pollFor(find, 0).catch((cause: unknown) => {
    throw new UnknownOutcomeError(true, cause);
  });
  if (!isInEffect) throw new RefusedError('An earlier mutation has overwritten it');
}

/**
 * Sends an idempotent mutation, which sets a state. Rejects with an `UnknownOutcomeError` if the
 * outcome is unknown; any other error means that it has not been done. To create something, use
 * `createOnce`.
 */
export function mutateIdempotently<Data, Variables extends OperationVariables, Result>(
  client: MutationClient,
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  { queueKey, done, find }: IdempotentMutationOptions<NoInfer<Data>, Result>,
): Promise<Result> {
  const operation = getOperationAST(mutation)?.name?.value ?? '';
  const key = queueKey ?? operation;
  const requestedAt = Date.now();
  return enqueue(key, [operation, variables], async () => {
    const sessionKey = `${client.scope.session} ${key}`;
    const content = JSON.stringify([operation, variables]);
    const earlier = unknownOutcomes.get(sessionKey);
    try {
      const result = await attempt({ client, mutation, variables, requestedAt, done }, find);
      if (find && earlier && earlier.content !== content)
        await waitForEarlierMutation(earlier.deadline, find);
      return result;
    } catch (error) {
      if (error instanceof UnknownOutcomeError) {
        unknownOutcomes.set(sessionKey, { content, deadline: error.deadline });
      }
      throw error;
    }
  });
}
