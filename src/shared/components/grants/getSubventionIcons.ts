/*
 * Picks the illustration for a type of grant, in its normal or disabled version. The pairs sit in
 * a map that is built once when the module loads, and `getSubventionIcons` chooses a pair by type
 * and then one icon from it.
 */
import { anyGrantIcon } from '@/assets/illustrations/anyGrantIcon';
import { anyGrantIconDisabled } from '@/assets/illustrations/anyGrantIconDisabled';
import { cultureEndowmentIcon } from '@/assets/illustrations/cultureEndowmentIcon';
import { cultureEndowmentIconDisabled } from '@/assets/illustrations/cultureEndowmentIconDisabled';
import { giftEndowmentIcon } from '@/assets/illustrations/giftEndowmentIcon';
import { giftEndowmentIconDisabled } from '@/assets/illustrations/giftEndowmentIconDisabled';
import { holidayVouchersIcon } from '@/assets/illustrations/holidayVouchersIcon';
import { holidayVouchersIconDisabled } from '@/assets/illustrations/holidayVouchersIconDisabled';
import { otherGrantIcon } from '@/assets/illustrations/otherGrantIcon';
import { otherGrantIconDisabled } from '@/assets/illustrations/otherGrantIconDisabled';
import { reimbursementIcon } from '@/assets/illustrations/reimbursementIcon';
import { reimbursementIconDisabled } from '@/assets/illustrations/reimbursementIconDisabled';
import { ticketsIcon } from '@/assets/illustrations/ticketsIcon';
import { ticketsIconDisabled } from '@/assets/illustrations/ticketsIconDisabled';

/**
 * Shared by 'TICKETING' and 'EVENT', which look the same.
 */
const tickets = { normal: ticketsIcon, disabled: ticketsIconDisabled };

/**
 * Keys must match exactly, including case: 'other' gets the general icon, not the one for 'OTHER'.
 * Each entry needs both versions.
 */
const icons = new Map([
  ['GIFT_ENDOWMENT', { normal: giftEndowmentIcon, disabled: giftEndowmentIconDisabled }],
  ['CULTURE_ENDOWMENT', { normal: cultureEndowmentIcon, disabled: cultureEndowmentIconDisabled }],
  ['TICKETING', tickets],
  ['EVENT', tickets],
  ['REIMBURSEMENT', { normal: reimbursementIcon, disabled: reimbursementIconDisabled }],
  ['ANCV', { normal: holidayVouchersIcon, disabled: holidayVouchersIconDisabled }],
  ['OTHER', { normal: otherGrantIcon, disabled: otherGrantIconDisabled }],
]);

/** The icon for a type of grant, 48 points wide and in its own colours; paler if disabled. */
export function getSubventionIcons(type: string | null | undefined, isDisabled = false): string {
  // A type without an entry falls back to the general pair, so there is always an icon to return.
  // For example, 'EVENT' with `isDisabled` set gives `ticketsIconDisabled`.
  const { normal, disabled } = icons.get(type ?? '') ?? {
    normal: anyGrantIcon,
    disabled: anyGrantIconDisabled,
  };
  return isDisabled ? disabled : normal;
}
