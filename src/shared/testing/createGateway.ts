import { ApolloClient, ApolloLink } from '@apollo/client';
import { GraphQLError } from 'graphql';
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

/** A client whose gateway knows only what the test says. */
export function createGateway(answers: Answers) {
  const calls: { name: string; variables: Variables }[] = [];

  async function respond({ operationName: name = '', query, variables }: ApolloLink.Operation) {
    const answer = answers[name] ?? new Error(`The test has no answer for ${name}`);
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
