import { sendJson, type Handler } from '../http.ts';

/** The payment service behind the payment sheet; it knows which intents were confirmed. */
export class Payments {
  private readonly confirmed = new Set<string>();

  /** `/payments/<intent id>`: POST confirms the intent, GET returns whether it is confirmed. */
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
