import type { Adapter, AdapterPayload } from 'oidc-provider';

type Stored = { payload: AdapterPayload; expiresAt: number };

/** Keeps everything the provider issues in memory, where tests can inspect and revoke it. */
export class IdentityStore {
  private readonly entries = new Map<string, Stored>();

  clear(): void {
    this.entries.clear();
  }

  /** Kind and owner of every entry that is still valid. */
  listValid(): { kind: string; accountId?: string }[] {
    return [...this.entries]
      .filter(([, { expiresAt }]) => expiresAt > Date.now())
      .map(([key, { payload }]) => ({
        kind: key.split(':')[0] ?? '',
        accountId: payload.accountId,
      }));
  }

  revokeRefreshTokens(): void {
    for (const key of this.entries.keys()) {
      if (key.startsWith('RefreshToken:')) this.entries.delete(key);
    }
  }

  /**
   * A rotated refresh token can be reused until its successor has been used: the response with the
   * successor may have been lost.
   */
  private canBeReused(key: string): boolean {
    const refreshTokens = [...this.entries].filter(([entryKey]) =>
      entryKey.startsWith('RefreshToken:'),
    );
    const index = refreshTokens.findIndex(([entryKey]) => entryKey === key);
    const grantId = refreshTokens[index]?.[1].payload.grantId;
    const newerTokens = refreshTokens.slice(index + 1).map(([, { payload }]) => payload);
    return index >= 0 && !newerTokens.some((token) => token.grantId === grantId && token.consumed);
  }

  adapter = (kind: string): Adapter => {
    const key = (id: string) => `${kind}:${id}`;
    const find = async (id: string) => {
      const stored = this.entries.get(key(id));
      if (!stored || stored.expiresAt <= Date.now()) return undefined;
      return this.canBeReused(key(id))
        ? { ...stored.payload, consumed: undefined }
        : stored.payload;
    };
    const findWhere = async (name: 'uid' | 'userCode', value: string) =>
      [...this.entries].find(
        ([entryKey, { payload }]) => entryKey.startsWith(`${kind}:`) && payload[name] === value,
      )?.[1].payload;
    return {
      upsert: async (id, payload, expiresIn) => {
        const expiresAt = expiresIn ? Date.now() + expiresIn * 1000 : Infinity;
        this.entries.set(key(id), { payload, expiresAt });
      },
      find,
      findByUid: (uid) => findWhere('uid', uid),
      findByUserCode: (userCode) => findWhere('userCode', userCode),
      consume: async (id) => {
        const stored = this.entries.get(key(id));
        if (stored) stored.payload.consumed = Math.floor(Date.now() / 1000);
      },
      destroy: async (id) => void this.entries.delete(key(id)),
      revokeByGrantId: async (grantId) => {
        for (const [entryKey, { payload }] of this.entries) {
          const isOfKind = entryKey.startsWith(`${kind}:`);
          if (isOfKind && payload.grantId === grantId) this.entries.delete(entryKey);
        }
      },
    };
  };
}
