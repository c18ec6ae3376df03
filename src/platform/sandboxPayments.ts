import type { PaymentState, SheetIntent } from '@/platform/paymentSheet.types';
import { settings } from '@/platform/settings';

async function call(method: 'GET' | 'POST', { clientSecret }: SheetIntent): Promise<PaymentState> {
  const id = clientSecret.split('_secret')[0] ?? '';
  const response = await fetch(`${settings.sandboxUrl}/payments/${id}`, { method });
  if (!response.ok) throw new Error(`The payment service responded with ${response.status}.`);
  const { isConfirmed }: { isConfirmed?: boolean } = await response.json();
  return isConfirmed ? 'paid' : 'open';
}

/** The sandbox's payment service, for simulated payment sheets. */
export const sandboxPayments = {
  confirm: (intent: SheetIntent) => call('POST', intent),
  getState: (intent: SheetIntent) => call('GET', intent),
};
