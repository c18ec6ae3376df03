import {
  ApolloClient,
  ApolloLink,
  InMemoryCache,
  Observable,
  type TypedDocumentNode,
} from '@apollo/client';
import { parse } from 'graphql';

import { mutate, RefusedError } from './mutate';

type Answer = { order: object | null };
const ORDER: TypedDocumentNode<Answer, { id: number }> = parse(
  'mutation order { order { __typename } }',
);

/** What the gateway answers, call by call. */
function gatewayWith(...answers: (Answer | Error)[]) {
  let calls = 0;
  const link = new ApolloLink(
    () =>
      new Observable((observer) => {
        const answer = answers[calls];
        calls += 1;
        if (!answer || answer instanceof Error) return observer.error(answer);
        observer.next({ data: answer });
        observer.complete();
      }),
  );
  const client = new ApolloClient({
    link,
    cache: new InMemoryCache(),
    defaultOptions: { mutate: { fetchPolicy: 'no-cache' } },
  });
  return { client, countCalls: () => calls };
}

test.each([
  ['a thing', { __typename: 'Card', id: 1 }, true],
  ['nothing, which only the caller can judge', null, true],
  ['an error type', { __typename: 'GestionError', errorCodes: [] }, false],
  ['an error type without fields', { __typename: 'GiftError' }, false],
  ['a code', { __typename: 'CardAnswer', code: 'TOO_LATE' }, false],
  ['an empty code', { __typename: 'GiftError', code: null }, true],
])('%s, %p: is it a yes? %p', async (_name, order, isYes) => {
  const { client } = gatewayWith({ order });
  const answer = mutate(client, ORDER, { id: 1 });
  if (isYes) await expect(answer).resolves.toEqual({ order });
  else await expect(answer).rejects.toThrow(RefusedError);
});

describe('after an answer got lost', () => {
  const lost = new Error('No connection');
  const done = { order: { __typename: 'Card', id: 7 } };
  const findAnswer = jest.fn<Promise<Answer | undefined>, []>();
  const once = { name: 'order', findAnswer };

  beforeEach(() => findAnswer.mockReset());

  test('what has been done is not sent again', async () => {
    const { client, countCalls } = gatewayWith(lost, done);
    findAnswer.mockRejectedValue(lost);
    await expect(mutate(client, ORDER, { id: 1 }, once)).rejects.toThrow(lost);
    // Nobody can tell yet: sending might do it twice.
    await expect(mutate(client, ORDER, { id: 1 }, once)).rejects.toThrow(lost);
    findAnswer.mockResolvedValue(done);
    await expect(mutate(client, ORDER, { id: 1 }, once)).resolves.toEqual(done);
    expect(countCalls()).toBe(1);
  });

  test('what has not been done is sent again', async () => {
    const { client, countCalls } = gatewayWith(lost, done);
    findAnswer.mockResolvedValue(undefined);
    await expect(mutate(client, ORDER, { id: 1 }, once)).rejects.toThrow(lost);
    await expect(mutate(client, ORDER, { id: 1 }, once)).resolves.toEqual(done);
    expect(countCalls()).toBe(2);
  });
});
