import { showDialog } from '@/platform/browser/dialog';
import { createStyledElement, showSystemSheet } from '@/platform/browser/systemSheet';
import type { PaymentSheet, SheetAppearance, SheetIntent } from '@/platform/paymentSheet.types';
import { sandboxPayments } from '@/platform/sandboxPayments';

const button =
  'display:block; width:100%; min-height:52px; margin-top:12px; border:0; border-radius:12px;' +
  'font:600 16px system-ui; cursor:pointer';

let prepared: { intent: SheetIntent; appearance: SheetAppearance } | undefined;

/** A simulated sheet, without a bank card: the user decides how the payment ends. */
export const paymentSheet: PaymentSheet = {
  prepare: async (intent, appearance) => {
    prepared = { intent, appearance };
  },
  present: async () => {
    if (!prepared) throw new Error('The payment sheet is not prepared.');
    const { intent, appearance } = prepared;
    prepared = undefined;
    let outcome = 'closed' as 'confirmed' | 'refused' | 'closed';

    await showSystemSheet('Payment', (close) => {
      const createButton = (text: string, style: string, choice: typeof outcome) => {
        const element = createStyledElement('button', `${button}; ${style}`, text);
        element.onclick = () => {
          outcome = choice;
          close();
        };
        return element;
      };
      const page = createStyledElement('div', `padding:24px; background:${appearance.background}`);
      const label = appearance.confirmLabel ?? (intent.kind === 'pay' ? 'Pay now' : 'Save');
      page.append(
        createButton('✕', 'width:52px; margin:0 0 0 auto; background:none', 'closed'),
        createStyledElement('p', `margin:24px 0; color:${appearance.text}`, 'Visa •••• 4242'),
        createButton(
          label,
          `background:${appearance.primary}; color:${appearance.background}`,
          'confirmed',
        ),
        createButton(
          'Refuse, as a bank would',
          `background:none; color:${appearance.error}`,
          'refused',
        ),
      );
      return [page];
    });
    if (outcome === 'refused') throw new Error('Your card was declined.');
    if (outcome === 'closed') return false;
    await sandboxPayments.confirm(intent);
    return true;
  },
  getState: sandboxPayments.getState,
  openWalletSetup: async () => showDialog('Wallet', 'Add a card', [{ text: 'Done' }]),
};
