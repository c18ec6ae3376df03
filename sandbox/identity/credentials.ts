import { randomUUID } from 'node:crypto';

/** The single-use tokens of links, and the passwords that people have set. */
export class Credentials {
  private readonly owners = new Map<string, string>();
  private readonly usedTokens = new Set<string>();
  private readonly passwords = new Map<string, string>();

  issueToken = (personId: string): string => {
    const id = randomUUID();
    this.owners.set(id, personId);
    return id;
  };

  ownerOf = (tokenId: string): string | undefined => this.owners.get(tokenId);

  markUsed(tokenId: string): void {
    if (tokenId) this.usedTokens.add(tokenId);
  }

  isUsed = (tokenId: string): boolean => this.usedTokens.has(tokenId);

  setPassword(personId: string, password: string): void {
    this.passwords.set(personId, password);
  }

  /** Any password is valid until the person has set one. */
  isPasswordValid(personId: string, password: string | null): boolean {
    const expected = this.passwords.get(personId);
    return expected === undefined || expected === password;
  }

  clear(): void {
    this.owners.clear();
    this.usedTokens.clear();
    this.passwords.clear();
  }
}
