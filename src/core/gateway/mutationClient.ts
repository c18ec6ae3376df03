import type { ApolloClient } from '@apollo/client';

import { OpenIdConnectTools } from '../session/OpenIdConnectTools';

const tools = OpenIdConnectTools.getInstance();

/** The user has left before anything was sent, or has signed out: report nothing. */
export class CancelledError extends Error {
  override name = 'CancelledError';
}

type MutationOptions = {
  /** When the user opened the form; now, if there is none. */
  formOpenedAt?: number;
  /** Called when uploading documents starts, and when it ends. */
  onPreparing?: (isPreparing: boolean) => void;
};

type MutationScope = Required<MutationOptions> & {
  session: number;
  isCancelled: boolean;
  /** Only works while the request is being prepared: once sent, it can't be taken back. */
  cancel: () => void;
};

const cannotCancel = () => undefined;

/**
 * The client for one press of a button. Its calls fail after a sign-out, so that nothing is done in
 * the next user's name. Every mutation needs such a client.
 */
export type MutationClient = ApolloClient & { readonly scope: MutationScope };

/** Creates the client for one press of a button. */
export function startMutation(
  client: ApolloClient,
  { formOpenedAt = Date.now(), onPreparing = () => undefined }: MutationOptions = {},
) {
  const { session } = tools;
  const query = (options: ApolloClient.QueryOptions) =>
    client.query({ ...options, context: { ...options.context, session } });
  const mutate = (options: ApolloClient.MutateOptions) =>
    client.mutate({ ...options, context: { ...options.context, session } });
  const scope: MutationScope = {
    session,
    formOpenedAt,
    isCancelled: false,
    cancel: cannotCancel,
    onPreparing,
  };
  const mutationClient: MutationClient = Object.create(client, {
    query: { value: query },
    mutate: { value: mutate },
    scope: { value: scope },
  });
  return {
    client: mutationClient,
    /** Cancels the request, unless it has already been sent. */
    cancel: () => scope.cancel(),
  };
}

const createCancelledError = () => new CancelledError('The user has cancelled or signed out');

/** Throws if the user has cancelled the request or signed out. */
export function throwIfCancelled({ scope }: MutationClient) {
  if (scope.isCancelled || !tools.isCurrent(scope.session)) throw createCancelledError();
}

/** Prepares a change, for example by uploading documents. The user can cancel until it is done. */
export async function runCancellable<Value>(
  client: ApolloClient | MutationClient,
  work: Promise<Value>,
): Promise<Value> {
  if (!('scope' in client)) return work;
  const { scope } = client;
  const cancellation = new Promise<never>((_, reject) => {
    scope.cancel = () => {
      scope.isCancelled = true;
      reject(createCancelledError());
    };
  });
  scope.onPreparing(true);
  try {
    const value = await Promise.race([work, cancellation]);
    throwIfCancelled(client);
    return value;
  } finally {
    scope.cancel = cannotCancel;
    scope.onPreparing(false);
  }
}
