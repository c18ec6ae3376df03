import { randomUUID } from 'node:crypto';

/** The tokens that allow one change, and the passwords that people have chosen themselves. */
export class Credentials {
  private readonly owners = new Map<string, string>();
  private readonly passwords = new Map<string, string>();

  issueToken = (personId: string): string => {
    const id = randomUUID();
    this.owners.set(id, personId);
    return id;
  };

  ownerOf = (tokenId: string): string | undefined => this.owners.get(tokenId);

  spend(tokenId: string): void {
    this.owners.delete(tokenId);
  }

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
    this.passwords.clear();
  }
}
