import { plainStore } from '@/platform/plainStore';
import { secureStore } from '@/platform/secureStore';

import { StorageTools } from '../storage/StorageTools';
import { withTimeout } from '../withTimeout';

export const REFRESH_TOKEN_KEY = '@TIVRA_OPENIDCONNECT_REFRESH';
export const ACCESS_TOKEN_KEY = '@TIVRA_OPENIDCONNECT_ACCESS';
const INSTALLATION_KEY = StorageTools.TIVRA_KEYCHAIN_CREDENTIALS_IS_SET;

const keys = [REFRESH_TOKEN_KEY, ACCESS_TOKEN_KEY, INSTALLATION_KEY] as const;
type Key = (typeof keys)[number];

/** Timeout for the phone's stores. */
const TIMEOUT = 2000;

const getStore = (key: Key) => (key === INSTALLATION_KEY ? plainStore : secureStore);

async function throwAfterTimeout<Value>(task: Promise<Value>): Promise<Value> {
  const wrapped = task.then((value) => ({ value }));
  const result = await withTimeout(wrapped, TIMEOUT, null);
  if (!result) throw new Error('The store timed out');
  return result.value;
}

/**
 * The session's tokens. `inMemory` has those that are not stored on the phone yet and, during a
 * sign-out, those that its last requests need.
 */
export class TokenStore {
  private readonly inMemory = new Map<Key, string>();
  private state: 'active' | 'signingOut' | 'cleared' = 'active';
  private lastTask: Promise<unknown> = Promise.resolve();

  /** False as soon as a sign-out starts. */
  get isActive() {
    return this.state === 'active';
  }

  get isCleared() {
    return this.state === 'cleared';
  }

  getAccessToken = () => this.get(ACCESS_TOKEN_KEY);
  getRefreshToken = () => this.get(REFRESH_TOKEN_KEY);
  /**
   * iPhones keep the secure store when the app is deleted, but not this mark. Tokens without it
   * belong to an earlier installation, and are revoked.
   */
  getInstallationMark = () => this.get(INSTALLATION_KEY);

  /** Begins a new session, whose tokens replace all others. */
  start(accessToken: string, refreshToken?: string): Promise<void> {
    this.state = 'active';
    this.inMemory.clear();
    return this.renew(accessToken, refreshToken);
  }

  /** Tokens that could not be stored are stored together with the next ones. */
  renew(accessToken: string, refreshToken?: string): Promise<void> {
    if (refreshToken) {
      this.inMemory.set(REFRESH_TOKEN_KEY, refreshToken);
      this.inMemory.set(INSTALLATION_KEY, 'true');
    }
    this.inMemory.set(ACCESS_TOKEN_KEY, accessToken);
    return this.enqueue(() => this.persistInMemory());
  }

  /** Deletes the tokens from the phone, but keeps them in memory. Returns the refresh token. */
  removeStored(): Promise<string | null> {
    if (this.isActive) this.state = 'signingOut';
    return this.enqueue(async () => {
      const [refreshToken = null] = await Promise.all(keys.map((key) => this.removeKey(key)));
      return refreshToken;
    });
  }

  /** Deletes them from memory too. */
  async clear(): Promise<string | null> {
    const refreshToken = await this.removeStored();
    if (this.isActive) return refreshToken;
    this.state = 'cleared';
    this.inMemory.clear();
    return refreshToken;
  }

  private async get(key: Key): Promise<string | null> {
    const read = async () =>
      this.isActive ? throwAfterTimeout(getStore(key).get(key)) : (this.inMemory.get(key) ?? null);
    return this.inMemory.get(key) ?? this.enqueue(read);
  }

  private async persistInMemory(): Promise<void> {
    for (const [key, value] of this.inMemory) {
      if (!this.isActive) return;
      try {
        await throwAfterTimeout(getStore(key).set(key, value));
        if (this.isActive && this.inMemory.get(key) === value) this.inMemory.delete(key);
      } catch (error) {
        console.warn(`OID: ${key} could not be stored: ${error}`);
      }
    }
  }

  private async removeKey(key: Key): Promise<string | null> {
    const warn = (error: unknown) => console.warn(`OID: ${key} could not be deleted: ${error}`);
    const stored = await throwAfterTimeout(getStore(key).get(key)).catch(warn);
    const token = (!this.isActive && this.inMemory.get(key)) || stored || null;
    if (token && this.state === 'signingOut') this.inMemory.set(key, token);
    await throwAfterTimeout(getStore(key).remove(key)).catch(warn);
    return token;
  }

  /** One task at a time: nothing may read half of a sign-in, or write during a sign-out. */
  private enqueue<Value>(task: () => Promise<Value>): Promise<Value> {
    const result = this.lastTask.then(task);
    this.lastTask = result.catch(() => undefined);
    return result;
  }
}
