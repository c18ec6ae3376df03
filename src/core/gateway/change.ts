import type {
  ApolloClient,
  DocumentNode,
  OperationVariables,
  TypedDocumentNode,
} from '@apollo/client';
import { getOperationAST } from 'graphql';

import { findData, isRefused, RefusedError } from './errors';
import { inTurn } from './inTurn';
import { lookFor, UnsettledError } from './lookFor';

/** How long the gateway may take for a change before it is looked up. */
const LONGEST_CHANGE = 60_000;

type Nothing = false | null | undefined | '';

const errorTypes: readonly unknown[] = ['GiftError', 'GestionError', 'CommunicationError'];

/** Some answers are a plain no, others an error by their type or by the code that they carry. */
function isRefusal(answer: unknown): boolean {
  if (answer === false) return true;
  if (typeof answer !== 'object' || answer === null) return false;
  if ('code' in answer) return Boolean(answer.code);
  return '__typename' in answer && errorTypes.includes(answer.__typename);
}

class UnclearError extends Error {
  override name = 'UnclearError';
}

/** Why something has not been done, once that is certain. */
export const toRefusal = (error: unknown) =>
  error instanceof UnclearError ? new RefusedError('Nothing has been done') : error;

export type Sending<Data, Result> = {
  client: ApolloClient;
  mutation: DocumentNode;
  variables: OperationVariables;
  /** What of the answer says that it is done. */
  done: (answer: Data) => Result | Nothing;
};

/** Sends it, and gives what says that it is done. After any failure that is no refusal, nobody knows. */
export async function send<Data, Result>({
  client,
  mutation,
  variables,
  done,
}: Sending<Data, Result>): Promise<Result> {
  const judge = (answer: object | null | undefined) => {
    if (Object.values(answer ?? {}).some(isRefusal)) throw new RefusedError('The gateway refused');
    return answer && done(answer as Data);
  };
  const context = { timeLimit: LONGEST_CHANGE };
  let result: Result | Nothing;
  try {
    result = judge((await client.mutate<object>({ mutation, variables, context })).data);
  } catch (error) {
    result = judge(findData(error));
    if (!result) throw error;
  }
  if (!result) throw new UnclearError('The answer does not tell whether it is done');
  return result;
}

export type Change<Data, Result> = Pick<Sending<Data, Result>, 'done'> & {
  /** What it changes, where there are several: one change of it runs at a time. */
  of?: string;
  /** What several mutations change: they wait for one another too. */
  shared?: string;
  /** Looks whether things stand as they were meant to, and answers as `done` would. */
  find?: () => Promise<Result | Nothing>;
};

export const nameOf = (mutation: DocumentNode) => getOperationAST(mutation)?.name?.value ?? '';

/**
 * Has the gateway set how something stands, which may be done again. Fails when it is certain that it
 * has not been done, or with an `UnsettledError`. What creates something goes through `create`.
 */
export function change<Data, Variables extends OperationVariables, Result>(
  client: ApolloClient,
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  { of = '', shared, done, find }: Change<NoInfer<Data>, Result>,
): Promise<Result> {
  const name = nameOf(mutation);
  return inTurn(`${shared ?? name} ${of}`, [name, variables], async () => {
    const sentAt = Date.now();
    try {
      return await send({ client, mutation, variables, done });
    } catch (error) {
      const wasRefused = isRefused(error);
      if (!find) throw wasRefused ? error : new UnsettledError(true, error);
      // Also what stands already may be refused, after an answer that got lost.
      const search = wasRefused ? find() : lookFor(sentAt, find, error);
      const found = await search.catch((cause: unknown) => {
        throw wasRefused ? error : new UnsettledError(true, cause);
      });
      if (!found) throw toRefusal(error);
      return found;
    }
  });
}
