import { config } from '@/core/config';
import {
  CancelledError,
  throwIfCancelled,
  UnknownOutcomeError,
  type MutationClient,
} from '@/core/gateway';
import { paymentSheet } from '@/platform/paymentSheet';
import type { SheetApp, SheetAppearance, SheetIntent } from '@/platform/paymentSheet.types';
import { useTheme } from '@tivra-uikit';

/** The sheet failed, e.g. because the card was refused. Its message, if any, is for the user. */
export class PaymentSheetError extends Error {
  override name = 'PaymentSheetError';
}

function getApp(): SheetApp {
  if (!config.stripe) throw new Error('This build has no payment settings.');
  const { merchantId } = config.stripe;
  return { merchantId, returnUrl: `${config.deepLinkSchema ?? ''}stripe-redirect` };
}

export const preparePaymentSheet = async (intent: SheetIntent, appearance: SheetAppearance) =>
  paymentSheet.prepare(intent, appearance, getApp());

/** Looks up the intent's state at the payment service. Throws while it is pending. */
export async function getSheetState(intent: SheetIntent) {
  const state = await paymentSheet.getState(intent, getApp());
  // May be repeated: the next press looks up the same intent.
  if (state === 'pending') throw new UnknownOutcomeError(true);
  return state;
}

/**
 * Presents the prepared sheet, and resolves to whether the user has confirmed. They may have, even
 * if the sheet was closed or failed: Android closes it when the user confirms in the bank's app and
 * then returns through this app's icon.
 */
export async function presentPaymentSheet(intent: SheetIntent): Promise<boolean> {
  const result = await paymentSheet.present().catch((error: unknown) => {
    return new PaymentSheetError(error instanceof Error ? error.message : '');
  });
  if (result === true || (await getSheetState(intent)) === 'paid') return true;
  if (result === false) return false;
  // Without a message, the bank's confirmation may still be on its way to the payment service.
  throw result.message ? result : new UnknownOutcomeError(true, result);
}

/** What the button that opens the sheet passes on. */
export type SheetPress = {
  beneficiaryId: string;
  appearance: SheetAppearance;
  /** Whether the button's screen is still focused. */
  isFocused: () => boolean;
};

/** Throws if the user has left the screen: the sheet must not open over another one. */
export function throwIfNotFocused(
  client: MutationClient,
  { isFocused }: Pick<SheetPress, 'isFocused'>,
) {
  throwIfCancelled(client);
  if (!isFocused()) throw new CancelledError('The user has left the screen');
}

/** The intent's id, the only part of a client secret that is not confidential. */
export const getIntentId = (clientSecret: string): string => clientSecret.split('_secret')[0] ?? '';

export function useSheetAppearance(confirmLabel?: string): SheetAppearance {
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
