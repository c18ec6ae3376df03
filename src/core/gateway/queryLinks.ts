import { ApolloLink } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { OperationTypeNode } from 'graphql';
import {
  concat,
  EMPTY,
  finalize,
  mergeMap,
  of,
  startWith,
  Subject,
  switchMap,
  take,
  throwError,
  timeout,
} from 'rxjs';

import { MUTATION_TIMEOUT } from './timeouts';

/** How long a screen waits for a response before it offers a retry. */
export const QUERY_TIMEOUT = 20_000;

const isQuery = ({ operationType }: ApolloLink.Operation) =>
  operationType === OperationTypeNode.QUERY;

/** Times out requests: phones would wait forever. Large responses set their own `timeLimit`. */
const timeoutLink = new ApolloLink((operation, forward) => {
  const responses = forward(operation);
  const { timeLimit = isQuery(operation) ? QUERY_TIMEOUT : MUTATION_TIMEOUT } =
    operation.getContext();
  const createError = () => new Error(`${operation.operationName}: no response in ${timeLimit} ms`);
  return responses.pipe(timeout({ first: timeLimit, with: () => throwError(createError) }));
});

type Fields = Record<string | number, unknown>;

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** Turns the null of a failed field into undefined. List entries stay null, to keep their index. */
function removeFailedField(data: Fields, path: readonly (string | number)[]) {
  let parent: unknown = data;
  for (const key of path) {
    if (!isRecord(parent)) return;
    if (parent[key] === null && !Array.isArray(parent)) parent[key] = undefined;
    parent = parent[key];
  }
}

/** Whether a response contains more than ids and type names. */
const hasContent = (value: unknown): boolean => {
  if (!isRecord(value)) return value !== null && value !== undefined;
  if (Array.isArray(value) && value.length === 0) return true;
  return Object.entries(value).some(
    ([name, inner]) => name !== '__typename' && name !== 'id' && hasContent(inner),
  );
};

/**
 * Splits a partial response into its data and its error, so that screens get both. Failed
 * fields are undefined, not null: this way they don't overwrite what the cache knows from an
 * earlier response.
 */
const partialDataLink = new ApolloLink((operation, forward) => {
  const responses = forward(operation);
  if (!isQuery(operation)) return responses;
  return responses.pipe(
    mergeMap((response) => {
      if (!('errors' in response) || !response.errors?.length || !response.data)
        return of(response);
      const failure = new CombinedGraphQLErrors(response);
      const { data } = response;
      for (const { path } of response.errors) removeFailedField(data, path ?? []);
      return concat(
        hasContent(data) ? of({ data }) : EMPTY,
        throwError(() => failure),
      );
    }),
  );
});

const dataChanges = new Subject<void>();

/** Call this when data may have changed: it sends the queries in flight again. */
export const resendActiveQueries = () => dataChanges.next();

/**
 * Resends the queries in flight after each mutation, so that no stale response arrives after it,
 * not even to identical queries that start later: Apollo lets them join those in flight.
 * `skipResend` in the context exempts queries for large catalogues, and mutations that change
 * nothing on screen.
 */
const resendLink = new ApolloLink((operation, forward) => {
  if (operation.getContext().skipResend) return forward(operation);
  // A mutation may have been carried out even if it fails.
  if (!isQuery(operation)) return forward(operation).pipe(finalize(resendActiveQueries));
  return dataChanges.pipe(
    startWith(undefined),
    switchMap(() => forward(operation)),
    take(1),
  );
});

/**
 * For all queries: each one ends, a failed part doesn't spoil the rest, and no response predates
 * the last change.
 */
export const queryLinks = ApolloLink.from([timeoutLink, partialDataLink, resendLink]);
