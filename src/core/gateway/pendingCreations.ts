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
  known: readonly string[];
  /** The number of list entries that could not be read at that time. */
  unreadableCount: number;
  /** Digests of the fingerprints of what is wanted. */
  wanted: readonly string[];
  /** A digest of all variables, to recognise the same request. */
  variablesDigest: string;
  /** The user has been told that it has failed. */
  isFailureReported?: boolean;
  /** When the user was told that it has been done after all. */
  successReportedAt?: number;
};

/** By the names that `createOnce` gives them: the kind and its parameters. */
export type PendingCreations = Readonly<Record<string, PendingCreation>>;

/** Records that the phone could not store. They are lost when the app is closed. */
const unsaved = new Map<string, PendingCreations>();

/** Unreadable records count as absent. */
function parse(text: string | null): PendingCreations {
  // If the phone's clock was set back, the next press would otherwise wait for hours.
  const latest = Date.now() + MUTATION_LIFETIME;
  try {
    const records: Record<string, PendingCreation | null> = JSON.parse(text ?? '{}') ?? {};
    const whole = Object.entries(records).flatMap(([name, stored]) => {
      if (!stored?.wanted) return [];
      return [[name, { ...stored, deadline: Math.min(stored.deadline, latest) }]];
    });
    return Object.fromEntries(whole);
  } catch {
    return {};
  }
}

/** Emits when an outcome stays unknown: `watchUnknownOutcomes` then has it looked up again. */
export const outcomeUnknown = new Subject<void>();

/** The records of the signed-in user. They survive a sign-out, and other users never see them. */
export async function openPendingCreations() {
  const token = await OpenIdConnectTools.getInstance().getAccessToken();
  const key = `${StorageTools.TIVRA_SENT}_${token ? readSubject(token) : ''}`;

  /** Throws if the phone's store can't be read: treating it as empty would send things twice. */
  async function read(): Promise<PendingCreations> {
    return unsaved.get(key) ?? parse(await privateStore.get(key));
  }

  async function write(name: string, record: PendingCreation | undefined) {
    const { [name]: _old, ...others } = await read();
    const records = record ? { ...others, [name]: record } : others;
    const isEmpty = Object.keys(records).length === 0;
    unsaved.set(key, records);
    await (isEmpty ? privateStore.remove(key) : privateStore.set(key, JSON.stringify(records)));
    unsaved.delete(key);
  }

  return {
    read,
    /** Replaces a record, or removes it. */
    set: (name: string, record?: PendingCreation): Promise<void> =>
      enqueueWrite(() => write(name, record)).catch((error: unknown) =>
        console.warn('The pending creation could not be stored: ', error),
      ),
    /** Salted per user. */
    digest: (text: string) => digest(`${key} ${text}`),
  };
}

let lastWork: Promise<unknown> = Promise.resolve();

/** Writes must not overlap: each one reads all records first, so one of them would get lost. */
function enqueueWrite(work: () => Promise<void>): Promise<void> {
  const own = lastWork.then(work, work);
  lastWork = own;
  return own;
}

export type PendingCreationStore = Awaited<ReturnType<typeof openPendingCreations>>;
