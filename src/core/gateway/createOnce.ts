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
 * 1. Before sending, a record is stored on the phone: what already exists, and what to create.
 * 2. If the response confirms the creation, the record is deleted.
 * 3. If there is no response, the gateway is asked what exists now. Whatever is new and matches the
 *    record was created by this request.
 * 4. While the outcome is unknown, the record stays. The next press looks it up first, and sends
 *    nothing if the first one succeeded after all. `settlePendingCreations` looks it up too, and
 *    tells the user.
 */

/** One existing thing: a gift, a card, a request. */
type ExistingItem<Value = unknown> = {
  id: string;
  /**
   * Compared with the `fingerprints` of what was to be created. If the gateway returns too little
   * for that, leave it undefined: then any new item counts.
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
  /** Fetches all existing things of this kind, with `fetchQuery`. Throws if that fails. */
  read: (
    client: ApolloClient,
    params: Params,
    fetchQuery: FetchQuery,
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
  const fetchQuery = createFetchQuery((failure) => {
    unreadableCount += countUnreadableEntries(failure);
    return true;
  });
  const items = await kind.read(client, params, fetchQuery);
  return { items, unreadableCount };
}

/** The things that match the record and did not exist when it was written. */
async function findCreated<Value>(
  store: PendingCreationStore,
  record: PendingCreation,
  items: readonly ExistingItem<Value>[],
) {
  const missing = [...record.fingerprints];
  const created: Value[] = [];
  for (const { id, fingerprint, value, isCancelled } of items) {
    const index =
      fingerprint === undefined
        ? missing.length - 1
        : missing.indexOf(await store.digest(normalise(fingerprint)));
    if (index < 0 || record.existingIds.includes(await store.digest(id))) continue;
    missing.splice(index, 1);
    if (!isCancelled) created.push(value);
  }
  return { created, isComplete: missing.length === 0 };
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
  let created: readonly Value[] = [];
  const fetchCreated = async () => {
    const { items, unreadableCount } = await fetchExisting(client, kind, record.params as never);
    const found = await findCreated(store, record, items);
    created = found.created;
    // Entries unreadable before the request are old ones. Additional ones may hide the new one.
    if (!found.isComplete && unreadableCount > record.unreadableCount)
      throw new Error('Some entries could not be read');
    return found.isComplete && created;
  };
  return (await pollFor(fetchCreated, record.deadline, timeoutAt)) || created;
}

type CreateOnceOptions<
  Data,
  Value,
  Params extends Record<string, string>,
  Result extends Value | true,
> = Pick<MutationRequest<Data, Result>, 'done'> & {
  kind: CreationKind<Value, Params>;
  /** The parameters of `kind.read`. Presses with the same ones run one after the other. */
  params: Params;
  /** One for each thing to create, to compare with `ExistingItem.fingerprint`. */
  fingerprints: readonly string[];
};

/** What the steps of one `createOnce` share. */
type CreationContext = {
  client: MutationClient;
  kind: CreationKind;
  store: PendingCreationStore;
  queueKey: string;
  /** Deletes the record, unless a press is queued that still has to find it. */
  deleteRecord: () => Promise<void>;
};

function throwUnknownOutcome(cause: unknown): never {
  outcomeUnknown.next();
  throw new UnknownOutcomeError(false, cause);
}

/** Settles an earlier press with an unknown outcome. Returns its result if it created the same. */
async function settleEarlierCreation<Value>(
  { client, kind, store, queueKey, deleteRecord }: CreationContext,
  variablesDigest: string,
): Promise<Value | undefined> {
  const earlier = (await store.read())[queueKey];
  if (!earlier) return undefined;
  if (earlier.successReportedAt && earlier.successReportedAt < client.scope.formOpenedAt) {
    // The user knew about it before opening this form, so they want another one.
    await deleteRecord();
    return undefined;
  }
  const created = await pollForCreation(client, kind, store, earlier, earlier.deadline).catch(
    throwUnknownOutcome,
  );
  if (created.length > 0) await kind.refresh(client, earlier.params as never);
  await deleteRecord();
  if (created.length === 0) return undefined;
  const isSame =
    earlier.variablesDigest === variablesDigest && created.length === earlier.fingerprints.length;
  // If the user was told while this form was open, they may have missed it, or want a second one.
  if (!isSame || earlier.successReportedAt) throw new ConflictError(created);
  return created[0] as Value;
}

/** After an error: looks up whether it has been created all the same. */
async function recoverCreation<Value>(
  { client, kind, store, queueKey, deleteRecord }: CreationContext,
  record: PendingCreation,
  failure: unknown,
): Promise<Value> {
  // Looked up even after a refusal: some browsers resend a request whose response got lost, and the
  // refusal may be for the second one.
  const wasRefused = isRefused(failure);
  await store.set(queueKey, { ...record, isFailureReported: wasRefused });
  const created = await pollForCreation(
    client,
    kind,
    store,
    record,
    wasRefused ? 0 : undefined,
  ).catch((cause: unknown) => {
    if (wasRefused) throw failure;
    return throwUnknownOutcome(cause);
  });
  if (created.length === 0) {
    // If the gateway takes even longer, the next press or the next start finds it.
    await store.set(queueKey, wasRefused ? undefined : { ...record, isFailureReported: true });
    throw toDefiniteError(failure);
  }
  // After a refusal, what exists may come from another phone.
  if (!wasRefused && created.length === record.fingerprints.length) return created[0] as Value;
  await deleteRecord();
  throw new ConflictError(created);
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
  Result extends Value | true,
>(
  client: MutationClient,
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  { kind, params, fingerprints, done }: CreateOnceOptions<NoInfer<Data>, Value, Params, Result>,
): Promise<Value | Result> {
  const queueKey = getQueueKey(kind, params);
  const requestedAt = Date.now();
  return enqueue(queueKey, variables, async (isLast) => {
    const store = await openPendingCreations();
    throwIfCancelled(client);
    // Keep the record if a press with other values is queued: the user wants only one of the two,
    // so that press has to find this one first.
    const deleteRecord = async () => (isLast() ? store.set(queueKey) : undefined);
    const context: CreationContext = { client, kind, store, queueKey, deleteRecord };
    const variablesDigest = await store.digest(JSON.stringify(variables));
    const earlier = await settleEarlierCreation<Value>(context, variablesDigest);
    if (earlier !== undefined) return earlier;

    const { items, unreadableCount } = await fetchExisting(client, kind, params);
    const existingIds = await Promise.all(items.map(({ id }) => store.digest(id)));
    const fingerprintDigests = await Promise.all(
      fingerprints.map((fingerprint) => store.digest(normalise(fingerprint))),
    );
    const sentAt = Date.now();
    const deadline = sentAt + MUTATION_LIFETIME;
    const record: PendingCreation = {
      kind: kind.name,
      params,
      deadline,
      existingIds,
      unreadableCount,
      fingerprints: fingerprintDigests,
      variablesDigest,
    };
    await store.set(queueKey, record);
    const result = await send({ client, mutation, variables, requestedAt, done }).catch(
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
    return result;
  });
}
