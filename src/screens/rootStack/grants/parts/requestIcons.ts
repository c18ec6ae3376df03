import { briefcaseIcon, euroIcon, giftIcon, squaresIcon, ticketIcon } from '@qirv-uikit';

const icons = new Map([
  ['GIFT_ENDOWMENT', giftIcon],
  ['CULTURE_ENDOWMENT', giftIcon],
  ['REIMBURSEMENT', euroIcon],
  ['TICKETING', ticketIcon],
  ['EVENT', ticketIcon],
  ['ANCV', briefcaseIcon],
]);

export const getMyRequestIcon = (type: string | null | undefined): string =>
  icons.get(type ?? '') ?? squaresIcon;
