export type Entry = { at: number; kind: string } & Record<string, unknown>;

const maxEntries = 20_000;

/** Everything the sandbox has received, in order. */
export class Journal {
  private entries: Entry[] = [];

  add(kind: string, details: Record<string, unknown>): void {
    this.entries.push({ ...details, kind, at: Date.now() });
    if (this.entries.length > maxEntries) this.entries.splice(0, this.entries.length - maxEntries);
  }

  read(kind?: string | null): Entry[] {
    return kind ? this.entries.filter((entry) => entry.kind === kind) : this.entries;
  }

  clear(): void {
    this.entries = [];
  }
}
