import { EventStream, sendJson, type Handler } from '../http.ts';

/** Remote config values as JSON strings; the app has defaults for the rest. */
export class RemoteConfig {
  private values: Record<string, string> = {};
  private readonly updates = new EventStream();
  private readonly initial: Record<string, string>;

  constructor(baseUrl: string) {
    const url = `${baseUrl}/gateway/ticket-office-help`;
    this.initial = { partnershipFAQLink: JSON.stringify({ url }) };
    this.values = { ...this.initial };
  }

  handle: Handler = (request, response) => {
    if (request.url?.startsWith('/remote-config/updates')) this.updates.add(request, response);
    else sendJson(response, this.values);
  };

  change(changes: Record<string, unknown>): void {
    const jsonValues = Object.entries(changes).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]);
    this.values = { ...this.values, ...Object.fromEntries(jsonValues) };
    this.updates.send({ keys: Object.keys(changes) });
  }

  reset(): void {
    const keys = Object.keys(this.values);
    this.values = { ...this.initial };
    if (keys.length > 0) this.updates.send({ keys });
  }

  close(): void {
    this.updates.close();
  }
}
