import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';

import type { TranslationKey } from '@/i18n';

import { enqueue } from './enqueue';
import { countUnreadableEntries, isRefused } from './errors';
import { normalise } from './matches';
import { send, toDefiniteError, type MutationRequest } from './mutateIdempotently';
import { throwIfCancelled, type MutationClient } from './mutationClient';
import {
  openPendingCreations,
  outcomeUnknown,
  type PendingCreation,
  type PendingCreationStore,
} from './pendingCreations';
import { pollFor, UnknownOutcomeError } from './pollFor';
import { createFetchQuery, type FetchQuery } from './refresh';
import { getMutationDeadline, MUTATION_LIFETIME } from './timeouts';

/*
 * How something is created exactly once, even if responses get lost or the app is closed:
 *
 * 1. Before sending, a record is stored on the phone: what exists, and what is wanted.
 * 2. If the response confirms the creation, the record is deleted.
 * 3. If there is no response, the gateway is asked what exists now. Whatever is new and matches the
 *    record was created by this request.
 * 4. While the outcome is unknown, the record stays. The next press looks it up first, and sends
 *    nothing if the first one succeeded after all. `settlePendingCreations` looks it up too, and
 *    tells the user.
 */

/** One existing thing: a gift, a card, a request. */
export type ExistingItem<Value = unknown> = {
  id: string;
  /**
   * Compared with the wanted `fingerprints`. If the gateway returns too little for that, leave it
   * undefined: then any new item counts as the wanted one.
   */
  fingerprint?: string;
  /** The result of `createOnce`. */
  value: Value;
  /** Cancelled or refused since then: the same request may create a new one. */
  isCancelled?: boolean;
};

type NameOfTextKey<Key> = Key extends `common.sending.news.${infer Name}` ? Name : never;

/** A kind of thing that must not be created twice. Stored records refer to it by its name. */
export type CreationKind<Value = unknown, Params extends Record<string, string> = never> = {
  /** Also the key of the messages about the outcome, in `common.sending.news`. */
  name: NameOfTextKey<TranslationKey>;
  /** Reads all existing things of this kind with the given look-up. Throws if that fails. */
  read: (
    client: ApolloClient,
    params: Params,
    search: FetchQuery,
  ) => Promise<readonly ExistingItem<Value>[]>;
  /** Refetches whatever a new one changes on the screens. */
  refresh: (client: ApolloClient, params: Params) => Promise<unknown>;
};

/**
 * Something exists that is not exactly what this press wanted: it comes from an earlier press or
 * another phone, or it is incomplete. `values` are the results of what exists.
 */
export class ConflictError<Value = unknown> extends Error {
  override name = 'ConflictError';
  readonly values: readonly Value[];

  constructor(values: readonly Value[]) {
    super('The request conflicts with what already exists');
    this.values = values;
  }
}

/** True when the user can be told neither "done" nor "not done". */
export const isOutcomeUncertain = (error: unknown) =>
  error instanceof UnknownOutcomeError || error instanceof ConflictError;

/** The existing things, and how many entries of their list could not be read. */
async function fetchExisting<Value, Params extends Record<string, string>>(
  client: ApolloClient,
  kind: CreationKind<Value, Params>,
  params: Params,
) {
  let unreadableCount = 0;
  const search = createFetchQuery((failure) => {
    unreadableCount += countUnreadableEntries(failure);
    return true;
  });
  const items = await kind.read(client, params, search);
  return { items, unreadableCount };
}

/** The things that match the record and did not exist when it was written. */
async function findCreated<Value>(
  store: PendingCreationStore,
  record: PendingCreation,
  items: readonly ExistingItem<Value>[],
) {
  const open = [...record.wanted];
  const found: Value[] = [];
  for (const { id, fingerprint, value, isCancelled } of items) {
    const place =
      fingerprint === undefined
        ? open.length - 1
        : open.indexOf(await store.digest(normalise(fingerprint)));
    if (place < 0 || record.known.includes(await store.digest(id))) continue;
    open.splice(place, 1);
    if (!isCancelled) found.push(value);
  }
  return { found, isComplete: open.length === 0 };
}

const getQueueKey = (kind: CreationKind, params: Record<string, string>) =>
  [kind.name, ...Object.values(params)].join(' ');

/** `pollFor` for what a record describes. Returns what was created, even if incomplete. */
export async function pollForCreation<Value>(
  client: MutationClient,
  kind: CreationKind<Value>,
  store: PendingCreationStore,
  record: PendingCreation,
  timeoutAt?: number,
): Promise<readonly Value[]> {
  let part: readonly Value[] = [];
  const readCreated = async () => {
    const { items, unreadableCount } = await fetchExisting(client, kind, record.params as never);
    const { found, isComplete } = await findCreated(store, record, items);
    part = found;
    // Entries unreadable before the request are old ones. Additional ones may hide the new one.
    if (!isComplete && unreadableCount > record.unreadableCount)
      throw new Error('Some entries could not be read');
    return isComplete && found;
  };
  return (await pollFor(readCreated, record.deadline, timeoutAt)) || part;
}

type CreateOnceOptions<
  Data,
  Value,
  Params extends Record<string, string>,
  Answer extends Value | true,
> = Pick<MutationRequest<Data, Answer>, 'done'> & {
  kind: CreationKind<Value, Params>;
  /** The parameters of `kind.read`. Presses with the same ones run one after the other. */
  params: Params;
  /** One for each wanted thing, to compare with `ExistingItem.fingerprint`. */
  fingerprints: readonly string[];
};

/** What the steps of one `createOnce` share. */
type CreationContext = {
  client: MutationClient;
  kind: CreationKind;
  store: PendingCreationStore;
  name: string;
  /** Deletes the record, unless a press is queued that still has to find it. */
  deleteRecord: () => Promise<void>;
};

function throwUnknownOutcome(cause: unknown): never {
  outcomeUnknown.next();
  throw new UnknownOutcomeError(false, cause);
}

/** Settles an earlier press with an unknown outcome. Returns its result if it created the same. */
async function settleEarlierCreation<Value>(
  { client, kind, store, name, deleteRecord }: CreationContext,
  variablesDigest: string,
): Promise<Value | undefined> {
  const earlier = (await store.read())[name];
  if (!earlier) return undefined;
  if (earlier.successReportedAt && earlier.successReportedAt < client.scope.formOpenedAt) {
    // The user knew about it before opening this form, so they want another one.
    await deleteRecord();
    return undefined;
  }
  const found = await pollForCreation(client, kind, store, earlier, earlier.deadline).catch(
    throwUnknownOutcome,
  );
  if (found.length > 0) await kind.refresh(client, earlier.params as never);
  await deleteRecord();
  if (found.length === 0) return undefined;
  const isSame =
    earlier.variablesDigest === variablesDigest && found.length === earlier.wanted.length;
  // If the user was told while this form was open, they may have missed it, or want a second one.
  if (!isSame || earlier.successReportedAt) throw new ConflictError(found);
  return found[0] as Value;
}

/** Checks whether it has been created without a confirmation. */
async function recoverCreation<Value>(
  { client, kind, store, name, deleteRecord }: CreationContext,
  record: PendingCreation,
  failure: unknown,
): Promise<Value> {
  // Looked up even after a refusal: some browsers resend a request whose response got lost, and the
  // refusal may be for the second one.
  const wasRefused = isRefused(failure);
  await store.set(name, { ...record, isFailureReported: wasRefused });
  const found = await pollForCreation(
    client,
    kind,
    store,
    record,
    wasRefused ? 0 : undefined,
  ).catch((cause: unknown) => {
    if (wasRefused) throw failure;
    return throwUnknownOutcome(cause);
  });
  if (found.length === 0) {
    // If the gateway takes even longer, the next press or the next start finds it.
    await store.set(name, wasRefused ? undefined : { ...record, isFailureReported: true });
    throw toDefiniteError(failure);
  }
  // After a refusal, what exists may come from another phone.
  if (!wasRefused && found.length === record.wanted.length) return found[0] as Value;
  await deleteRecord();
  throw new ConflictError(found);
}

/**
 * Sends a mutation that creates something, and makes sure that it is created once. Rejects with a
 * `ConflictError` if something else turns out to exist, and with an `UnknownOutcomeError` if the
 * outcome is unknown; any other error means that nothing has been created.
 */
export function createOnce<
  Data,
  Variables extends OperationVariables,
  Value,
  Params extends Record<string, string>,
  Answer extends Value | true,
>(
  client: MutationClient,
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  { kind, params, fingerprints, done }: CreateOnceOptions<NoInfer<Data>, Value, Params, Answer>,
): Promise<Value | Answer> {
  const name = getQueueKey(kind, params);
  const requestedAt = Date.now();
  return enqueue(name, variables, async (isLast) => {
    const store = await openPendingCreations();
    throwIfCancelled(client);
    // Keep the record if a press with other values is queued: the user wants only one of the two,
    // so that press has to find this one first.
    const deleteRecord = async () => (isLast() ? store.set(name) : undefined);
    const context: CreationContext = { client, kind, store, name, deleteRecord };
    const variablesDigest = await store.digest(JSON.stringify(variables));
    const earlier = await settleEarlierCreation<Value>(context, variablesDigest);
    if (earlier !== undefined) return earlier;

    const { items, unreadableCount } = await fetchExisting(client, kind, params);
    const known = await Promise.all(items.map(({ id }) => store.digest(id)));
    const wanted = await Promise.all(
      fingerprints.map((fingerprint) => store.digest(normalise(fingerprint))),
    );
    const sentAt = Date.now();
    const deadline = sentAt + MUTATION_LIFETIME;
    const record: PendingCreation = {
      kind: kind.name,
      params,
      deadline,
      known,
      unreadableCount,
      wanted,
      variablesDigest,
    };
    await store.set(name, record);
    const answer = await send({ client, mutation, variables, requestedAt, done }).catch(
      (failure: unknown) =>
        recoverCreation<Value>(
          context,
          { ...record, deadline: getMutationDeadline(sentAt, failure) },
          failure,
        ),
    );
    await kind.refresh(client, params);
    // After a sign-out the record stays, to tell the user at their next sign-in.
    throwIfCancelled(client);
    await deleteRecord();
    return answer;
  });
}
