import { Subject } from 'rxjs';

import { digest } from '@/platform/digest';
import { privateStore } from '@/platform/privateStore';

import { OpenIdConnectTools } from '../session/OpenIdConnectTools';
import { readSubject } from '../session/tokenTimes';
import { StorageTools } from '../storage/StorageTools';
import { MUTATION_LIFETIME } from './timeouts';

/** What `createOnce` stores about a request. What the user has entered is hashed. */
export type PendingCreation = {
  kind: string;
  /** The parameters of `CreationKind.read`. */
  params: Record<string, string>;
  /** After this time, the gateway will no longer create it. */
  deadline: number;
  /** Digests of the ids that existed before it was sent. */
  existingIds: readonly string[];
  /** The number of list entries that could not be read at that time. */
  unreadableCount: number;
  /** Digests of the fingerprints of what the request creates. */
  fingerprints: readonly string[];
  /** A digest of all variables, to recognise the same request. */
  variablesDigest: string;
  /** The user has been told that it has failed. */
  isFailureReported?: boolean;
  /** When the user was told that it has been done after all. */
  successReportedAt?: number;
};

/** By the queue key of `createOnce`: the kind and its parameters. */
type PendingCreations = Readonly<Record<string, PendingCreation>>;

/** Records that the phone could not store. They are lost when the app is closed. */
const unsaved = new Map<string, PendingCreations>();

/** Unreadable records count as absent. */
function parse(text: string | null): PendingCreations {
  // If the phone's clock was set back, the next press would otherwise wait for hours.
  const maxDeadline = Date.now() + MUTATION_LIFETIME;
  try {
    const records: Record<string, PendingCreation | null> = JSON.parse(text ?? '{}') ?? {};
    const valid = Object.entries(records).flatMap(([queueKey, record]) => {
      if (!record?.fingerprints) return [];
      return [[queueKey, { ...record, deadline: Math.min(record.deadline, maxDeadline) }]];
    });
    return Object.fromEntries(valid);
  } catch {
    return {};
  }
}

/** Emits when an outcome stays unknown: `watchUnknownOutcomes` then has it looked up again. */
export const outcomeUnknown = new Subject<void>();

/** The records of the signed-in user. They survive a sign-out, and other users never see them. */
export async function openPendingCreations() {
  const token = await OpenIdConnectTools.getInstance().getAccessToken();
  const storageKey = `${StorageTools.TIVRA_SENT}_${token ? readSubject(token) : ''}`;

  /** Throws if the phone's store can't be read: treating it as empty would send things twice. */
  async function read(): Promise<PendingCreations> {
    return unsaved.get(storageKey) ?? parse(await privateStore.get(storageKey));
  }

  async function write(queueKey: string, record: PendingCreation | undefined) {
    const { [queueKey]: _old, ...others } = await read();
    const records = record ? { ...others, [queueKey]: record } : others;
    const isEmpty = Object.keys(records).length === 0;
    unsaved.set(storageKey, records);
    await (isEmpty
      ? privateStore.remove(storageKey)
      : privateStore.set(storageKey, JSON.stringify(records)));
    unsaved.delete(storageKey);
  }

  return {
    read,
    /** Replaces a record, or removes it. */
    set: (queueKey: string, record?: PendingCreation): Promise<void> =>
      enqueueWrite(() => write(queueKey, record)).catch((error: unknown) =>
        console.warn('The pending creation could not be stored: ', error),
      ),
    /** Salted per user. */
    digest: (text: string) => digest(`${storageKey} ${text}`),
  };
}

let lastWrite: Promise<unknown> = Promise.resolve();

/** Writes must not overlap: each one reads all records first, so one of them would get lost. */
function enqueueWrite(write: () => Promise<void>): Promise<void> {
  const result = lastWrite.then(write, write);
  lastWrite = result;
  return result;
}

export type PendingCreationStore = Awaited<ReturnType<typeof openPendingCreations>>;
