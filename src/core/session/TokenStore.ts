import { plainStore } from '@/platform/plainStore';
import { secureStore } from '@/platform/secureStore';

import { StorageTools } from '../storage/StorageTools';
import { withTimeLimit } from '../withTimeLimit';

export const REFRESH_TOKEN_KEY = '@TIVRA_OPENIDCONNECT_REFRESH';
export const ACCESS_TOKEN_KEY = '@TIVRA_OPENIDCONNECT_ACCESS';
const INSTALLATION_KEY = StorageTools.TIVRA_KEYCHAIN_CREDENTIALS_IS_SET;

const keys = [REFRESH_TOKEN_KEY, ACCESS_TOKEN_KEY, INSTALLATION_KEY] as const;
type Key = (typeof keys)[number];

/** Timeout for the phone's stores. */
const TIME_LIMIT = 2000;

const storeOf = (key: Key) => (key === INSTALLATION_KEY ? plainStore : secureStore);

async function inTime<Value>(task: Promise<Value>): Promise<Value> {
  const result = task.then((value) => ({ value }));
  const answer = await withTimeLimit(result, TIME_LIMIT, null);
  if (!answer) throw new Error('The store does not answer');
  return answer.value;
}

/**
 * The session's tokens. `held` has those that are not stored on the phone yet and, during a
 * sign-out, those that its last requests need.
 */
export class TokenStore {
  private readonly held = new Map<Key, string>();
  private state: 'kept' | 'leaving' | 'gone' = 'kept';
  private lastTask: Promise<unknown> = Promise.resolve();

  /** False as soon as a sign-out starts. */
  get areKept() {
    return this.state === 'kept';
  }

  get areGone() {
    return this.state === 'gone';
  }

  getAccessToken = () => this.get(ACCESS_TOKEN_KEY);
  getRefreshToken = () => this.get(REFRESH_TOKEN_KEY);
  /**
   * iPhones keep the secure store when the app is deleted, but not this mark: without it, stored
   * tokens are ignored.
   */
  getInstallationMark = () => this.get(INSTALLATION_KEY);

  /** Begins a new session, whose tokens replace all others. */
  start(accessToken: string, refreshToken?: string): Promise<void> {
    this.state = 'kept';
    this.held.clear();
    return this.renew(accessToken, refreshToken);
  }

  /** Tokens that could not be stored are stored together with the next ones. */
  renew(accessToken: string, refreshToken?: string): Promise<void> {
    if (refreshToken) {
      this.held.set(REFRESH_TOKEN_KEY, refreshToken);
      this.held.set(INSTALLATION_KEY, 'true');
    }
    this.held.set(ACCESS_TOKEN_KEY, accessToken);
    return this.inTurn(() => this.storeHeld());
  }

  /** Deletes the tokens from the phone, but keeps them in memory. Returns the refresh token. */
  withdraw(): Promise<string | null> {
    if (this.areKept) this.state = 'leaving';
    return this.inTurn(async () => {
      const [refreshToken = null] = await Promise.all(keys.map((key) => this.takeOut(key)));
      return refreshToken;
    });
  }

  /** Deletes them from memory too. */
  async drop(): Promise<string | null> {
    const refreshToken = await this.withdraw();
    if (this.areKept) return refreshToken;
    this.state = 'gone';
    this.held.clear();
    return refreshToken;
  }

  private async get(key: Key): Promise<string | null> {
    const read = async () =>
      this.areKept ? inTime(storeOf(key).get(key)) : (this.held.get(key) ?? null);
    return this.held.get(key) ?? this.inTurn(read);
  }

  private async storeHeld(): Promise<void> {
    for (const [key, value] of this.held) {
      if (!this.areKept) return;
      try {
        await inTime(storeOf(key).set(key, value));
        if (this.areKept && this.held.get(key) === value) this.held.delete(key);
      } catch (error) {
        console.warn(`OID: ${key} could not be stored: ${error}`);
      }
    }
  }

  private async takeOut(key: Key): Promise<string | null> {
    const warn = (error: unknown) => console.warn(`OID: ${key} could not be deleted: ${error}`);
    const stored = await inTime(storeOf(key).get(key)).catch(warn);
    const token = (!this.areKept && this.held.get(key)) || stored || null;
    if (token && this.state === 'leaving') this.held.set(key, token);
    await inTime(storeOf(key).remove(key)).catch(warn);
    return token;
  }

  /** One task at a time: nothing may read half of a sign-in, or write during a sign-out. */
  private inTurn<Value>(task: () => Promise<Value>): Promise<Value> {
    const result = this.lastTask.then(task);
    this.lastTask = result.catch(() => undefined);
    return result;
  }
}
