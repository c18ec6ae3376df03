import { ApolloClient, ApolloLink } from '@apollo/client';
import { GraphQLError, OperationTypeNode } from 'graphql';
import { from } from 'rxjs';

import { initGraphQLCache } from '@/core/gateway/initGraphQLCache';

import { answerAs } from './answerAs';

type Variables = Record<string, unknown>;

/**
 * What the gateway answers to an operation: the fields that matter; a `GraphQLError` when it
 * refuses, any other error when no answer comes; or a function that decides each time.
 */
export type Answer = object | ((variables: Variables) => object | Promise<object>);

/** By the names of the operations. */
export type Answers = Readonly<Record<string, Answer>>;

/** What a test does not speak of is empty when it is read, and an error when it is sent. */
const answerToUnknown = (type: OperationTypeNode, name: string) =>
  type === OperationTypeNode.QUERY ? {} : new Error(`The test has no answer for ${name}`);

/** A client whose gateway knows only what the test says. */
export function createGateway(answers: Answers) {
  const calls: { name: string; variables: Variables }[] = [];

  async function respond({
    operationName: name = '',
    operationType,
    query,
    variables,
  }: ApolloLink.Operation) {
    const answer = answers[name] ?? answerToUnknown(operationType, name);
    const data: object = await (typeof answer === 'function' ? answer(variables) : answer);
    if (data instanceof GraphQLError) return { data: null, errors: [data] };
    if (data instanceof Error) throw data;
    return answerAs(query, data, variables);
  }

  const link = new ApolloLink((operation) => {
    calls.push({ name: operation.operationName ?? '', variables: operation.variables });
    return from(respond(operation));
  });
  return {
    client: new ApolloClient({ link, cache: initGraphQLCache() }),
    /** The variables with which an operation was sent, call by call. */
    sent: (name: string) =>
      calls.filter((call) => call.name === name).map(({ variables }) => variables),
  };
}
