import type {
  ApolloClient,
  DocumentNode,
  OperationVariables,
  TypedDocumentNode,
} from '@apollo/client';

import { createUserRecord } from '../records/createUserRecord';
import { withTimeLimit } from '../withTimeLimit';
import { isNetworkError } from './errors';

/** How long something that is done waits for the screens behind it to be current. */
const REFRESH_TIME_LIMIT = 10_000;

/** How long the user waits for a change before they may try again. */
const LONGEST_CHANGE = 60_000;

/** The gateway has answered, and its answer is no. */
export class RefusedError extends Error {
  override name = 'RefusedError';
}

const errorTypes: readonly unknown[] = ['GiftError', 'GestionError'];

/** Some answers are an error by their type, others by the code that they carry. */
function isRefusal(answer: unknown): boolean {
  if (typeof answer !== 'object' || answer === null) return false;
  if ('code' in answer) return Boolean(answer.code);
  return '__typename' in answer && errorTypes.includes(answer.__typename);
}

/** What must not be done twice, although the connection may break after the gateway has heard. */
export type Once<Data> = {
  /** Names it: two orders of one card have the same name, gifts to two friends have not. */
  name: string;
  /** Looks whether it has been done, and answers as the gateway would have. */
  findAnswer: () => Promise<Data | undefined>;
};

/** How to find the answers that got lost, by the name of what was sent. */
const lostAnswers = createUserRecord<ReadonlyMap<string, () => Promise<unknown>>>(new Map());

function rememberLost({ name, findAnswer }: Once<unknown>) {
  lostAnswers(new Map(lostAnswers()).set(name, findAnswer));
}

function forgetLost(name: string) {
  lostAnswers(new Map([...lostAnswers()].filter(([lost]) => lost !== name)));
}

async function sendOnce(send: () => Promise<unknown>, once: Once<unknown>): Promise<unknown> {
  // While nobody can tell what became of the last one, this fails, and nothing is sent.
  const earlier = await lostAnswers().get(once.name)?.();
  forgetLost(once.name);
  if (earlier) return earlier;
  try {
    return await send();
  } catch (error) {
    if (!isNetworkError(error)) throw error;
    rememberLost(once);
    const found = await once.findAnswer().catch(() => undefined);
    if (!found) throw error;
    forgetLost(once.name);
    return found;
  }
}

/**
 * Has the gateway do something, and gives its answer. Fails when none comes, or one that is an error;
 * whether an absent field means yes or no, only the caller knows.
 */
export async function mutate<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  once?: Once<NoInfer<Data>>,
): Promise<Data>;
export async function mutate(
  client: ApolloClient,
  mutation: DocumentNode,
  variables: OperationVariables,
  once?: Once<unknown>,
): Promise<unknown> {
  const context = { timeLimit: LONGEST_CHANGE };
  const send = async () => (await client.mutate({ mutation, variables, context })).data;
  const answer = await (once ? sendOnce(send, once) : send());
  if (!answer || Object.values(answer).some(isRefusal))
    throw new RefusedError('The gateway refused');
  return answer;
}

/**
 * Reads a query anew, for every screen that shows it. Never fails: what has been done stays done,
 * whether or not it can be shown yet.
 */
export async function refresh<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  ...[variables]: Record<string, never> extends Variables
    ? [variables?: NoInfer<Variables>]
    : [variables: NoInfer<Variables>]
): Promise<void>;
export async function refresh(
  client: ApolloClient,
  query: DocumentNode,
  variables?: OperationVariables,
): Promise<void> {
  const reading = client.query({ query, variables, fetchPolicy: 'network-only' });
  const failure = await withTimeLimit(
    reading.then(
      () => undefined,
      (error: unknown) => error,
    ),
    REFRESH_TIME_LIMIT,
    'it takes too long',
  );
  if (failure) console.warn(`What has changed could not be read: ${failure}`);
}
