import { ApolloClient, ApolloLink } from '@apollo/client';
import { GraphQLError, OperationTypeNode } from 'graphql';
import { from } from 'rxjs';

import { initGraphQLCache } from '@/core/gateway/initGraphQLCache';

import { createMockResponse } from './createMockResponse';

type Variables = Record<string, unknown>;

/**
 * The response to an operation: the fields that matter, a `GraphQLError` for a refusal, any other
 * error for a network failure, or a function that returns one of these.
 */
export type MockResponse = object | ((variables: Variables) => object | Promise<object>);

/** Responses by operation name. */
export type MockResponses = Readonly<Record<string, MockResponse>>;

/** Without a response from the test, queries return nothing and mutations fail. */
const defaultResponse = (type: OperationTypeNode, name: string) =>
  type === OperationTypeNode.QUERY ? {} : new Error(`No mock response for ${name}`);

/** A client with a mock gateway, which only knows the given responses. */
export function createMockClient(responses: MockResponses) {
  const calls: { name: string; variables: Variables }[] = [];

  async function respond({
    operationName: name = '',
    operationType,
    query,
    variables,
  }: ApolloLink.Operation) {
    const response = responses[name] ?? defaultResponse(operationType, name);
    const data: object = await (typeof response === 'function' ? response(variables) : response);
    if (data instanceof GraphQLError) return { data: null, errors: [data] };
    if (data instanceof Error) throw data;
    return createMockResponse(query, data, variables);
  }

  const link = new ApolloLink((operation) => {
    calls.push({ name: operation.operationName ?? '', variables: operation.variables });
    return from(respond(operation));
  });
  return {
    client: new ApolloClient({ link, cache: initGraphQLCache() }),
    /** The variables of each call of an operation. */
    sent: (name: string) =>
      calls.filter((call) => call.name === name).map(({ variables }) => variables),
  };
}
