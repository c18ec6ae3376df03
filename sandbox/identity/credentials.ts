import { randomUUID } from 'node:crypto';

/** The single-use tokens of links, and the passwords that people have set. */
export class Credentials {
  private readonly owners = new Map<string, string>();
  private readonly spent = new Set<string>();
  private readonly passwords = new Map<string, string>();

  issueToken = (personId: string): string => {
    const id = randomUUID();
    this.owners.set(id, personId);
    return id;
  };

  ownerOf = (tokenId: string): string | undefined => this.owners.get(tokenId);

  spend(tokenId: string): void {
    if (tokenId) this.spent.add(tokenId);
  }

  isSpent = (tokenId: string): boolean => this.spent.has(tokenId);

  setPassword(personId: string, password: string): void {
    this.passwords.set(personId, password);
  }

  /** People of the sandbox need no password until they have chosen one. */
  opens(personId: string, password: string | null): boolean {
    const known = this.passwords.get(personId);
    return known === undefined || known === password;
  }

  clear(): void {
    this.owners.clear();
    this.spent.clear();
    this.passwords.clear();
  }
}
