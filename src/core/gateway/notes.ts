import { digest } from '@/platform/digest';
import { privateStore } from '@/platform/privateStore';

import { OpenIdConnectTools } from '../session/OpenIdConnectTools';
import { readSubject } from '../session/tokenTimes';
import { StorageTools } from '../storage/StorageTools';

/** What has been sent and may have been done, without a readable word of it. */
export type Note = {
  kind: string;
  /** Ids that say where to look. */
  about: Record<string, string>;
  sentAt: number;
  /** What there was of its kind before, and what was wanted: each a digest. */
  known: readonly string[];
  wanted: readonly string[];
  /** Its user has read that it has failed. */
  isToldFailed?: boolean;
};

/** By the names under which they were sent. */
export type Notes = Readonly<Record<string, Note>>;

/** The notes of whoever is signed in now. They stay theirs after a sign-out. */
export async function openNotes() {
  const token = await OpenIdConnectTools.getInstance().getAccessToken();
  const key = `${StorageTools.TIVRA_SENT}_${token ? readSubject(token) : ''}`;

  async function read(): Promise<Notes> {
    const text = await privateStore.get(key).catch(() => null);
    return text ? JSON.parse(text) : {};
  }

  async function write(name: string, note: Note | undefined) {
    const { [name]: _old, ...others } = await read();
    const notes = note ? { ...others, [name]: note } : others;
    const isEmpty = Object.keys(notes).length === 0;
    await (isEmpty ? privateStore.remove(key) : privateStore.set(key, JSON.stringify(notes)));
  }

  return {
    read,
    /** Replaces a note, or removes it; what cannot be stored is not remembered. */
    set: (name: string, note?: Note): Promise<void> =>
      inOrder(() => write(name, note)).catch((error: unknown) =>
        console.warn('What was sent is not remembered: ', error),
      ),
    /** Nobody finds the same digest in another user's notes. */
    digest: (text: string) => digest(`${key} ${text}`),
  };
}

let lastWork: Promise<unknown> = Promise.resolve();

/** Each writes what it has read: one after the other. */
function inOrder(work: () => Promise<void>): Promise<void> {
  const own = lastWork.then(work, work);
  lastWork = own;
  return own;
}

export type OwnNotes = Awaited<ReturnType<typeof openNotes>>;
