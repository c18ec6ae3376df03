import { cultureGrant } from './illustrations/cultureGrant';
import { cultureWallet } from './illustrations/cultureWallet';
import { defaultGrant } from './illustrations/defaultGrant';
import { discountWallet } from './illustrations/discountWallet';
import { eventGrant } from './illustrations/eventGrant';
import { giftGrant } from './illustrations/giftGrant';
import { giftWallet } from './illustrations/giftWallet';
import { holidayGrant } from './illustrations/holidayGrant';
import { holidayWallet } from './illustrations/holidayWallet';
import { outingWallet } from './illustrations/outingWallet';
import { reimbursementGrant } from './illustrations/reimbursementGrant';
import { ticketWallet } from './illustrations/ticketWallet';

export const walletBanners = new Map([
  ['GIFT_CARD', giftWallet],
  ['CULTURE_CARD', cultureWallet],
  ['DISCOUNT', discountWallet],
  ['TRIP_AND_HOLIDAY', holidayWallet],
  ['PARK_TICKET', outingWallet],
  ['PARTNERSHIP', ticketWallet],
  ['MOVIE_TICKET', outingWallet],
  ['CULTURE_TICKET', ticketWallet],
  ['RECREATION_TICKET', outingWallet],
]);

export const grantBanners = new Map([
  ['GIFT_ENDOWMENT', giftGrant],
  ['CULTURE_ENDOWMENT', cultureGrant],
  ['REIMBURSEMENT', reimbursementGrant],
  ['ANCV', holidayGrant],
  ['EVENT', eventGrant],
  ['TICKETING', eventGrant],
  ['OTHER', defaultGrant],
  ['TRAVEL_ENDOWMENT', defaultGrant],
]);
