import { ApolloLink } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { OperationTypeNode } from 'graphql';
import { concat, EMPTY, mergeMap, of, throwError, timeout } from 'rxjs';

/** How long a screen waits for an answer before it offers to try again. */
export const LONGEST_READ = 20_000;

const isRead = ({ operationType }: ApolloLink.Operation) =>
  operationType === OperationTypeNode.QUERY;

/**
 * Gives up an operation without an answer. A context's `timeLimit` is for answers of great size, and
 * for changes, which otherwise take as long as they need.
 */
const limitTime = new ApolloLink((operation, forward) => {
  const answers = forward(operation);
  const { timeLimit = isRead(operation) ? LONGEST_READ : undefined } = operation.getContext();
  if (!timeLimit) return answers;
  const giveUp = () => new Error(`${operation.operationName}: no answer in ${timeLimit} ms`);
  return answers.pipe(timeout({ first: timeLimit, with: () => throwError(giveUp) }));
});

type Fields = Record<string | number, unknown>;

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** Takes out the field that a failure has emptied. Lists keep their places. */
function removeFailed(data: Fields, path: readonly (string | number)[]) {
  let owner: unknown = data;
  for (const key of path) {
    if (!isRecord(owner)) return;
    if (owner[key] === null && !Array.isArray(owner)) delete owner[key];
    owner = owner[key];
  }
}

/** Whether an answer tells more than about whom it is. */
const tellsSomething = (value: unknown): boolean => {
  if (!isRecord(value)) return value !== null && value !== undefined;
  if (Array.isArray(value) && value.length === 0) return true;
  return Object.entries(value).some(
    ([name, inner]) => name !== '__typename' && name !== 'id' && tellsSomething(inner),
  );
};

/**
 * Gives the good part of an answer before the failure of the rest: whoever follows a query then has
 * both. What failed is absent, not null, so it takes nothing away that an earlier answer has told.
 */
const keepGoodPart = new ApolloLink((operation, forward) => {
  const answers = forward(operation);
  if (!isRead(operation)) return answers;
  return answers.pipe(
    mergeMap((answer) => {
      if (!('errors' in answer) || !answer.errors?.length || !answer.data) return of(answer);
      const failure = new CombinedGraphQLErrors(answer);
      const { data } = answer;
      for (const { path } of answer.errors) removeFailed(data, path ?? []);
      return concat(
        tellsSomething(data) ? of({ data }) : EMPTY,
        throwError(() => failure),
      );
    }),
  );
});

/** What holds for everything that is read: it ends, and one bad part does not spoil the rest. */
export const readLinks = ApolloLink.from([limitTime, keepGoodPart]);
