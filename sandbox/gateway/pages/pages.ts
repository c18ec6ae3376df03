import type { Handler } from '../../http.ts';
import { sendHtml } from '../../http.ts';
import type { Ledger } from '../ledger/orders.ts';

export function servePages(_ledger: Ledger, _baseUrl: string): Handler {
  return (_request, response) => sendHtml(response, 'Not found', 404);
}
