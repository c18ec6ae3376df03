import { receivedGift } from '@/assets/illustrations/receivedGift';
import { receivedTicket } from '@/assets/illustrations/receivedTicket';
import { receivedTrip } from '@/assets/illustrations/receivedTrip';

const pictures: Partial<Record<string, string>> = {
  CULTURE_CARD: receivedTicket,
  CULTURE_TICKET: receivedTicket,
  PARTNERSHIP: receivedTicket,
  TRIP_AND_HOLIDAY: receivedTrip,
};

export const getWalletPicture = (type: string | null | undefined) =>
  pictures[type ?? ''] ?? receivedGift;
