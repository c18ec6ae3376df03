import type { Adapter, AdapterPayload } from 'oidc-provider';

type Stored = { payload: AdapterPayload; expiresAt: number };

/** Keeps everything the provider issues in memory, where tests can inspect and revoke it. */
export class IdentityStore {
  private readonly entries = new Map<string, Stored>();

  clear(): void {
    this.entries.clear();
  }

  /** Kind and owner of every entry that is still valid. */
  valid(): { kind: string; accountId?: string }[] {
    return [...this.entries]
      .filter(([, { expiresAt }]) => expiresAt > Date.now())
      .map(([key, { payload }]) => ({
        kind: key.split(':')[0] ?? '',
        accountId: payload.accountId,
      }));
  }

  endRefreshTokens(): void {
    for (const key of this.entries.keys()) {
      if (key.startsWith('RefreshToken:')) this.entries.delete(key);
    }
  }

  /**
   * A rotated refresh token stays valid until its successor is used: the response that carried the
   * new one may have been lost.
   */
  private isStillNeeded(key: string): boolean {
    const refreshTokens = [...this.entries].filter(([one]) => one.startsWith('RefreshToken:'));
    const place = refreshTokens.findIndex(([one]) => one === key);
    const grantId = refreshTokens[place]?.[1].payload.grantId;
    const later = refreshTokens.slice(place + 1).map(([, { payload }]) => payload);
    return place >= 0 && !later.some((one) => one.grantId === grantId && one.consumed);
  }

  adapter = (kind: string): Adapter => {
    const key = (id: string) => `${kind}:${id}`;
    const find = async (id: string) => {
      const stored = this.entries.get(key(id));
      if (!stored || stored.expiresAt <= Date.now()) return undefined;
      return this.isStillNeeded(key(id))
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
