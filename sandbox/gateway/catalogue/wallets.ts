import { translate, type Texts, type TranslatedText } from '../texts.ts';

type WalletType =
  | 'CULTURE_CARD'
  | 'DISCOUNT'
  | 'GIFT_CARD'
  | 'PARTNERSHIP'
  | 'RECREATION_TICKET'
  | 'TRIP_AND_HOLIDAY';

export type Wallet = {
  id: number;
  type: WalletType;
  priority: number;
  disabledWhenNoBalance: boolean;
  /** Employers put money into it; the others sell at a discount, paid by bank card. */
  distributionAvailable: boolean;
  /** A bank card may pay what the balance does not cover. */
  acceptFunding: boolean;
  names: TranslatedText[];
  descriptions: TranslatedText[];
};

export const walletIds = {
  gifts: 1,
  culture: 2,
  goodDeals: 3,
  holidays: 4,
  ticketOffice: 5,
  outings: 6,
  everywhere: 9,
} as const;

type Traits = Omit<Wallet, 'id' | 'priority' | 'names' | 'descriptions'>;

const createWallet = (id: number, names: Texts, descriptions: Texts, traits: Traits): Wallet => ({
  id,
  priority: id,
  names: translate(`wallet-${id}-name`, names),
  descriptions: translate(`wallet-${id}-description`, descriptions),
  ...traits,
});

const funded = { distributionAvailable: true, disabledWhenNoBalance: false };
const paidByCard = {
  distributionAvailable: false,
  disabledWhenNoBalance: false,
  acceptFunding: true,
};

export const wallets: readonly Wallet[] = [
  createWallet(
    walletIds.gifts,
    ['Cadeaux', 'Gifts', 'Cadeaus'],
    ['Pour se faire plaisir', 'To treat yourself', 'Om uzelf te verwennen'],
    { ...funded, type: 'GIFT_CARD', acceptFunding: true },
  ),
  createWallet(
    walletIds.culture,
    ['Culture', 'Culture', 'Cultuur'],
    ['Livres, musique et musées', 'Books, music and museums', 'Boeken, muziek en musea'],
    { ...funded, type: 'CULTURE_CARD', acceptFunding: false },
  ),
  createWallet(
    walletIds.goodDeals,
    ['Bons plans', 'Good deals', 'Goede deals'],
    [
      'Des e-cartes à prix réduit, toute l’année',
      'E-cards at a reduced price, all year round',
      'E-kaarten met korting, het hele jaar',
    ],
    { ...paidByCard, type: 'DISCOUNT' },
  ),
  createWallet(
    walletIds.holidays,
    ['Vacances', 'Holidays', 'Vakantie'],
    ['Trains, gîtes et hôtels', 'Trains, cottages and hotels', 'Treinen, huisjes en hotels'],
    { ...funded, type: 'TRIP_AND_HOLIDAY', acceptFunding: true },
  ),
  createWallet(
    walletIds.ticketOffice,
    ['Billetterie', 'Ticket office', 'Tickets'],
    [
      'Concerts, spectacles et matchs',
      'Concerts, shows and matches',
      'Concerten, shows en wedstrijden',
    ],
    { ...paidByCard, type: 'PARTNERSHIP' },
  ),
  createWallet(
    walletIds.outings,
    ['Sorties à petit prix', 'Outings for less', 'Goedkoop op stap'],
    ['Cinémas, parcs et musées', 'Cinemas, parks and museums', 'Bioscopen, parken en musea'],
    { ...paidByCard, type: 'RECREATION_TICKET' },
  ),
  createWallet(
    walletIds.everywhere,
    ['Partout', 'Everywhere', 'Overal'],
    ['Chez 9 999 enseignes', 'In 9,999 shops', 'In 9.999 winkels'],
    { ...funded, type: 'GIFT_CARD', acceptFunding: true },
  ),
];

export const walletById = (id: number): Wallet | undefined =>
  wallets.find((wallet) => wallet.id === id);
