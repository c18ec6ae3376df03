import { showDialog } from '@/platform/browser/dialog';
import { createStyledElement, showSystemSheet } from '@/platform/browser/systemSheet';
import type { PaymentSheet, SheetAppearance, SheetIntent } from '@/platform/paymentSheet.types';
import { sandboxPayments } from '@/platform/sandboxPayments';

const button =
  'display:block; width:100%; min-height:52px; margin-top:12px; border:0; border-radius:12px;' +
  'font:600 16px system-ui; cursor:pointer';

let prepared: { intent: SheetIntent; look: SheetAppearance } | undefined;

/** A simulated sheet, without a bank card: the user decides how the payment ends. */
export const paymentSheet: PaymentSheet = {
  prepare: async (intent, look) => {
    prepared = { intent, look };
  },
  present: async () => {
    if (!prepared) throw new Error('The payment sheet is not prepared.');
    const { intent, look } = prepared;
    prepared = undefined;
    let end = 'closed' as 'confirmed' | 'refused' | 'closed';

    await showSystemSheet('Payment', (close) => {
      const add = (text: string, style: string, outcome: typeof end) => {
        const part = createStyledElement('button', `${button}; ${style}`, text);
        part.onclick = () => {
          end = outcome;
          close();
        };
        return part;
      };
      const page = createStyledElement('div', `padding:24px; background:${look.background}`);
      const label = look.confirmLabel ?? (intent.kind === 'pay' ? 'Pay now' : 'Save');
      page.append(
        add('✕', 'width:52px; margin:0 0 0 auto; background:none', 'closed'),
        createStyledElement('p', `margin:24px 0; color:${look.text}`, 'Visa •••• 4242'),
        add(label, `background:${look.primary}; color:${look.background}`, 'confirmed'),
        add('Refuse, as a bank would', `background:none; color:${look.error}`, 'refused'),
      );
      return [page];
    });
    if (end === 'refused') throw new Error('Your card was declined.');
    if (end === 'closed') return false;
    await sandboxPayments.confirm(intent);
    return true;
  },
  getState: sandboxPayments.getState,
  openWalletSetup: async () => showDialog('Wallet', 'Add a card', [{ text: 'Done' }]),
};
