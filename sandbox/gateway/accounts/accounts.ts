import type { Catalogue } from '../catalogue/catalogue.ts';
import { walletIds } from '../catalogue/wallets.ts';
import type { Account } from '../ledger/account.ts';
import { people } from '../people.ts';
import { endOfDay, inDays } from '../time.ts';
import { buy, receive, type Ids, type Purchase, type Received } from './history.ts';

const { gifts, culture, goodDeals, holidays, ticketOffice, outings, everywhere } = walletIds;

const brindille = 'org-brindille';
const paquebot = 'org-paquebot';
const tournesol = 'org-tournesol';
const cantine = 'org-cantine';
const phare = 'org-phare';

type Seed = {
  account: Partial<Account>;
  received?: Received[];
  bought?: Purchase[];
};

const employer = (organizationId: string, reason: string) => ({ organizationId, reason });

const lyon = {
  label: 'Maison',
  streetLineOne: '12 rue des Lilas',
  streetLineTwo: null,
  zipCode: '69003',
  city: 'Lyon',
  country: 'FRA',
};

/** What each person holds, with dates relative to the last reset. */
const createSeeds = (now: number): Record<string, Seed> => ({
  camille: {
    account: {
      birthDate: '1990-04-17',
      phoneNumber: '+33612345678',
      organizationIds: [brindille],
      sharingEnabled: true,
      address: { ...lyon, firstName: 'Camille', lastName: 'Morel', phoneNumber: '+33612345678' },
      bankDetails: {
        holder: 'Camille Morel',
        iban: 'FR7699999000010000001234537',
        bic: 'TIVRFRPP',
      },
      walletIds: [gifts, culture, holidays, goodDeals, outings, ticketOffice],
      bankingCards: [
        {
          id: 11,
          brand: 'VISA',
          bin: '49701000',
          last4: '1001',
          expirationMonth: 9,
          expirationYear: new Date(now).getFullYear() + 2,
        },
        {
          id: 12,
          brand: 'MASTERCARD',
          bin: '51300000',
          last4: '3003',
          expirationMonth: 3,
          expirationYear: new Date(now).getFullYear() + 1,
        },
      ],
      grants: [
        {
          id: 'grant-cinema',
          organizationId: brindille,
          walletId: outings,
          shopIds: [182, 183],
          endsAt: endOfDay(now, 120),
          ratio: 0.5,
          limitCount: 12,
          usedCount: 4,
          limitCents: 10_000,
          usedCents: 2_400,
        },
        {
          id: 'grant-park',
          organizationId: brindille,
          walletId: outings,
          shopIds: [186],
          userPaysCents: 2_000,
          limitCount: 4,
          usedCount: 0,
          usedCents: 0,
        },
        {
          id: 'grant-ticket-office-last-year',
          organizationId: brindille,
          walletId: ticketOffice,
          shopIds: [100],
          endsAt: endOfDay(now, -20),
          userPaysCents: 1_000,
          limitCount: 2,
          usedCount: 0,
          usedCents: 0,
        },
        {
          id: 'grant-ticket-office',
          organizationId: brindille,
          walletId: ticketOffice,
          shopIds: [100],
          endsAt: endOfDay(now, 200),
          ratio: 0.3,
          limitCents: 6_000,
          usedCount: 0,
          usedCents: 0,
        },
      ],
      credits: [
        {
          id: 'credit-culture',
          name: ['Chèque Culture', 'Culture voucher', 'Cultuurcheque'],
          benefit: 'CULTURE_CHECK',
          organizationId: brindille,
          cents: 3_000,
          leftCents: 3_000,
          startsAt: inDays(now, -12),
          endsAt: endOfDay(now, 350),
        },
      ],
      shares: [
        {
          id: 21,
          walletId: gifts,
          cents: 2_000,
          receiver: { mail: 'lea.garnier@tivra.example', firstName: 'Léa', lastName: 'Garnier' },
          createdAt: inDays(now, -3),
          endsAt: endOfDay(now, 60),
          canBeCancelled: true,
        },
        {
          id: 22,
          walletId: gifts,
          cents: 1_500,
          receiver: { mail: 'tante.odile@tivra.example', firstName: 'Odile', lastName: 'Morel' },
          createdAt: inDays(now, -80),
          cancelledAt: inDays(now, -79),
          endsAt: endOfDay(now, -20),
          canBeCancelled: false,
        },
      ],
    },
    received: [
      {
        walletId: gifts,
        euros: 250,
        daysAgo: 300,
        endsIn: 22,
        from: employer(brindille, 'christmas'),
      },
      {
        walletId: gifts,
        euros: 120,
        daysAgo: 40,
        endsIn: 160,
        from: employer(brindille, 'birthday'),
      },
      {
        walletId: gifts,
        euros: 30,
        daysAgo: 400,
        endsIn: -35,
        from: employer(brindille, 'backToSchool'),
      },
      {
        walletId: gifts,
        euros: 25,
        daysAgo: 90,
        endsIn: 90,
        cancelled: true,
        from: employer(brindille, 'mistake'),
      },
      {
        walletId: gifts,
        euros: 15,
        daysAgo: 20,
        endsIn: 160,
        from: {
          mail: 'thomas.devries@tivra.example',
          firstName: 'Thomas',
          lastName: 'de Vries',
          personId: 'thomas',
        },
      },
      {
        walletId: culture,
        euros: 100,
        daysAgo: 200,
        endsIn: 165,
        from: employer(brindille, 'culture'),
      },
      {
        walletId: culture,
        euros: 50,
        daysAgo: 30,
        endsIn: 335,
        from: employer(brindille, 'culture'),
      },
      {
        walletId: holidays,
        euros: 300,
        daysAgo: 60,
        endsIn: 305,
        from: employer(brindille, 'summer'),
      },
    ],
    bought: [
      { shop: 'Semelle Folle', euros: 30, walletId: gifts, daysAgo: 380 },
      {
        shop: 'Carte Farandole',
        euros: 50,
        walletId: gifts,
        daysAgo: 120,
        card: { opposed: true },
      },
      {
        shop: 'Carte Farandole',
        euros: 40,
        walletId: gifts,
        daysAgo: 75,
        card: { cancelled: true },
      },
      { shop: 'Dé Pipelette', euros: 25, walletId: culture, daysAgo: 150, archived: true },
      { shop: 'Choco Lubie', euros: 20, walletId: gifts, daysAgo: 140, archived: true },
      { shop: 'Panier Malin Bleu', euros: 50, walletId: goodDeals, daysAgo: 90, archived: true },
      {
        shop: 'Carte Farandole',
        euros: 60,
        walletId: gifts,
        daysAgo: 60,
        card: { activated: true, spent: 23 },
      },
      { shop: 'Cave Papillon', euros: 25, walletId: goodDeals, daysAgo: 55 },
      { shop: 'Pixel Pois', euros: 20, walletId: culture, daysAgo: 48 },
      { shop: 'Marque-Page Rouge', euros: 15, walletId: culture, daysAgo: 41 },
      { shop: 'Casa Coton', euros: 40, walletId: goodDeals, daysAgo: 33 },
      { shop: 'Ciné Comète', euros: 9.5, walletId: outings, daysAgo: 27 },
      { shop: 'Grand Cabas', euros: 100, walletId: goodDeals, daysAgo: 21 },
      { shop: 'Rosée Pirouette', euros: 35, walletId: gifts, daysAgo: 15 },
      { shop: 'Carte Farandole', euros: 30, walletId: gifts, daysAgo: 9, card: {} },
      { shop: 'Toupie Tournicote', euros: 25, walletId: gifts, daysAgo: 6 },
      { shop: 'Carte Farandole', euros: 20, walletId: gifts, daysAgo: 1, card: {} },
      { shop: 'Page Papaye', euros: 30, walletId: culture, daysAgo: 0 },
    ],
  },

  lea: {
    account: {
      birthDate: '1996-11-02',
      phoneNumber: '+33698765432',
      organizationIds: [tournesol],
      walletIds: [gifts],
      endowmentOffset: 500,
      address: {
        ...lyon,
        streetLineOne: '3 place du Marché',
        firstName: 'Léa',
        lastName: 'Garnier',
        phoneNumber: '+33698765432',
      },
    },
    received: [
      { walletId: gifts, euros: 50, daysAgo: 2, endsIn: 180, from: employer(tournesol, 'welcome') },
    ],
  },

  noah: {
    account: {
      birthDate: '1988-01-29',
      organizationIds: [cantine],
    },
  },

  ines: {
    account: {
      birthDate: '1985-07-08',
      phoneNumber: '+33611223344',
      organizationIds: [paquebot],
    },
  },

  thomas: {
    account: {
      language: 'nl',
      birthDate: '1982-09-21',
      phoneNumber: '+32470123456',
      organizationIds: [brindille, paquebot],
      sharingEnabled: true,
      address: {
        label: 'Thuis',
        firstName: 'Thomas',
        lastName: 'de Vries',
        streetLineOne: 'Lindelaan 8',
        streetLineTwo: 'bus 2',
        zipCode: '9000',
        city: 'Gent',
        country: 'BEL',
        phoneNumber: '+32470123456',
      },
      walletIds: [gifts, holidays, goodDeals, ticketOffice],
      grants: [
        {
          id: 'grant-thomas-tickets',
          organizationId: paquebot,
          walletId: ticketOffice,
          shopIds: [100],
          endsAt: endOfDay(now, 90),
          fundedCents: 1_500,
          limitCount: 6,
          usedCount: 2,
          usedCents: 0,
          isEmployerLimitReached: true,
        },
      ],
    },
    received: [
      {
        walletId: gifts,
        euros: 80,
        daysAgo: 50,
        endsIn: 100,
        from: employer(brindille, 'christmas'),
      },
      { walletId: gifts, euros: 45, daysAgo: 10, endsIn: 14, from: employer(paquebot, 'children') },
      {
        walletId: holidays,
        euros: 450,
        daysAgo: 30,
        endsIn: 330,
        from: employer(paquebot, 'summer'),
      },
    ],
    bought: [
      { shop: 'Ours Ourson', euros: 25, walletId: gifts, daysAgo: 8 },
      { shop: 'Cabane & Canopée', euros: 100, walletId: holidays, daysAgo: 4 },
    ],
  },

  emma: {
    account: {
      language: 'nl',
      birthDate: '1993-03-12',
      organizationIds: [brindille],
      walletIds: [gifts, goodDeals],
    },
    received: [
      {
        walletId: gifts,
        euros: 60,
        daysAgo: 12,
        endsIn: 200,
        from: employer(brindille, 'birthday'),
      },
    ],
  },

  sofia: {
    account: {
      language: 'en',
      birthDate: '1979-12-30',
      organizationIds: [tournesol],
      walletIds: [gifts, culture, holidays],
    },
    received: [
      {
        walletId: gifts,
        euros: 40,
        daysAgo: 100,
        endsIn: 80,
        from: employer(tournesol, 'christmas'),
      },
      {
        walletId: culture,
        euros: 25,
        daysAgo: 370,
        endsIn: -5,
        from: employer(tournesol, 'culture'),
      },
    ],
    bought: [{ shop: 'Lin & Lune', euros: 40, walletId: gifts, daysAgo: 70 }],
  },

  lucas: {
    account: {
      birthDate: '1991-05-05',
      organizationIds: [tournesol],
      walletIds: [everywhere, gifts],
    },
    received: [
      {
        walletId: everywhere,
        euros: 500,
        daysAgo: 5,
        endsIn: 360,
        from: employer(tournesol, 'christmas'),
      },
      {
        walletId: gifts,
        euros: 20,
        daysAgo: 5,
        endsIn: 400,
        from: employer(tournesol, 'birthday'),
      },
    ],
  },

  jade: {
    account: { birthDate: '1998-02-03', organizationIds: [phare] },
  },

  clara: {
    account: { organizationIds: [tournesol], walletIds: [gifts, ticketOffice] },
    received: [
      {
        walletId: gifts,
        euros: 5_000,
        daysAgo: 300,
        endsIn: 60,
        from: employer(tournesol, 'christmas'),
      },
    ],
    bought: [
      { shop: 'E-carte Billetterie', euros: 20, walletId: ticketOffice, daysAgo: 2 },
      ...Array.from({ length: 199 }, (_, index) => ({
        shop: ['Toupie Tournicote', 'Rosée Pirouette', 'Semelle Folle'][index % 3] ?? '',
        euros: 25,
        walletId: gifts,
        daysAgo: 3 + index,
      })),
    ],
  },

  hugo: { account: { birthDate: '2001-08-14', organizationIds: [cantine] } },
});

const emptyAccount = (personId: string): Account => ({
  personId,
  language: 'fr',
  birthDate: '1990-01-01',
  phoneNumber: null,
  organizationIds: [],
  sharingEnabled: false,
  address: null,
  bankDetails: null,
  walletIds: [],
  distributions: [],
  shares: [],
  credits: [],
  grants: [],
  cards: [],
  bankingCards: [],
  savedCents: 0,
  devices: new Map(),
});

export function createAccounts(now: number, ids: Ids, catalogue: Catalogue): Map<string, Account> {
  const seeds = createSeeds(now);
  return new Map(
    people.map(({ id }) => {
      const seed = seeds[id];
      const account = { ...emptyAccount(id), ...seed?.account };
      account.distributions = (seed?.received ?? []).map((received) => receive(now, ids, received));
      const bought = [...(seed?.bought ?? [])].sort((a, b) => b.daysAgo - a.daysAgo);
      for (const purchase of bought) buy(now, ids, catalogue, account, purchase);
      return [id, account];
    }),
  );
}
