import { sendJson, type Handler } from '../http.ts';

/** The payment service behind the sheets: it knows which of its intents people have confirmed. */
export class Payments {
  private readonly confirmed = new Set<string>();

  /** `/payments/<the intent's id>`: a POST confirms it, a GET asks after it. */
  handle: Handler = (request, response) => {
    const id = new URL(request.url ?? '/', 'http://sandbox').pathname.split('/')[2] ?? '';
    if (request.method === 'POST') this.confirmed.add(id);
    sendJson(response, { isConfirmed: this.isConfirmed(id) });
  };

  isConfirmed = (intentId: string): boolean => this.confirmed.has(intentId);

  reset(): void {
    this.confirmed.clear();
  }
}
