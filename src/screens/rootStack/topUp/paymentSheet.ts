import { config } from '@/core/config';
import { paymentSheet } from '@/platform/paymentSheet';
import type { SheetIntent, SheetLook } from '@/platform/paymentSheet.types';
import { useTheme } from '@tivra-uikit';

/** What the service says when it refuses a card; its user may read it. */
export class SheetRefusal extends Error {
  override name = 'SheetRefusal';
}

/** Shows the payment service's sheet, and tells whether its user has confirmed. */
export async function showPaymentSheet(intent: SheetIntent, look: SheetLook): Promise<boolean> {
  if (!config.stripe) throw new Error('This build has no payment settings.');
  await paymentSheet.prepare(intent, look, {
    merchantId: config.stripe.merchantId,
    returnUrl: `${config.deepLinkSchema ?? ''}stripe-redirect`,
  });
  return paymentSheet.present().catch((error: unknown) => {
    throw new SheetRefusal(error instanceof Error ? error.message : '');
  });
}

/** The intent that a secret belongs to: this much of it may be kept. */
export const intentIdOf = (clientSecret: string): string => clientSecret.split('_secret')[0] ?? '';

export function useSheetLook(confirmLabel?: string): SheetLook {
  const { borders, colors, radii } = useTheme();
  return {
    confirmLabel,
    background: colors.mainBackground,
    text: colors.grey800,
    icon: colors.grey500,
    placeholder: colors.grey300,
    primary: colors.brand,
    error: colors.orange500,
    radius: radii.radii100,
    borderWidth: borders.borderRegular,
  };
}
