import { perPerson } from '../../feature.ts';
import type { Ledger } from '../../ledger/orders.ts';
import type { Texts } from '../../texts.ts';
import { inDays } from '../../time.ts';

/** A file sent with a request, or issued for it. */
export type GrantDocument = {
  id: string;
  name: string;
  /** Generated on request, unless it is an upload, which is referenced by its storage key. */
  content: 'invoice' | 'photo' | 'receipt' | 'refund' | { storageKey: string };
};

/** The payment of what the employer does not cover. */
export type Order = {
  id: string;
  euros: number;
  status: 'PENDING' | 'PAID' | 'CANCELED';
  /** When the bank settles it. */
  paidAt?: number;
};

export type Request = {
  id: string;
  perkId: string;
  organizationId: string;
  childId?: string;
  status: string;
  createdAt: number;
  /** Times of all status changes, latest last. */
  changedAt: number[];
  quantity?: number;
  /** The amount requested. */
  euros?: number;
  paidEuros?: number;
  refundEuros?: number;
  comment?: string;
  refusal?: Texts;
  documents: GrantDocument[];
  receipt?: GrantDocument;
  refund?: GrantDocument;
  /** Where holiday vouchers go. */
  delivery?: Record<string, string>;
  order?: Order;
};

export function setStatus(ledger: Ledger, request: Request, status: string) {
  request.status = status;
  request.changedAt.push(ledger.now());
}

/** Neither refused nor cancelled, so it counts towards stock and limits. */
export const isLive = ({ status }: Request) => status !== 'REJECTED' && status !== 'CANCELED';

type Seed = Omit<Partial<Request>, 'id' | 'createdAt' | 'changedAt'> &
  Pick<Request, 'perkId' | 'status'> & { daysAgo: number; decidedAfter?: number };

const brindille = 'org-brindille';
const paquebot = 'org-paquebot';

const pdf = (name: string): GrantDocument => ({ id: '', name, content: 'invoice' });
const photo = (name: string): GrantDocument => ({ id: '', name, content: 'photo' });
const receipt = (name: string): GrantDocument => ({ id: '', name, content: 'receipt' });
const refund = (name: string): GrantDocument => ({ id: '', name, content: 'refund' });

const seeds: Record<string, Seed[]> = {
  camille: [
    {
      perkId: 'perk-sport',
      status: 'NEW',
      daysAgo: 1,
      euros: 89.9,
      comment: 'Trois mois de piscine, la carte est à mon nom.',
      documents: [pdf('facture-piscine.pdf'), photo('ticket-lunettes.jpg')],
    },
    {
      perkId: 'perk-sport',
      status: 'PENDING_REFUND',
      daysAgo: 16,
      decidedAfter: 3,
      euros: 45,
      documents: [pdf('licence-badminton.pdf')],
    },
    {
      perkId: 'perk-children-christmas',
      status: 'VALIDATED',
      daysAgo: 20,
      decidedAfter: 2,
      euros: 40,
      childId: 'child-zoe',
    },
    {
      perkId: 'perk-cinema',
      status: 'PROCESSED',
      daysAgo: 33,
      decidedAfter: 1,
      quantity: 4,
      paidEuros: 22.8,
      receipt: receipt('recu-cinema.pdf'),
    },
    {
      perkId: 'perk-cinema',
      status: 'CANCELED',
      daysAgo: 48,
      decidedAfter: 5,
      quantity: 2,
      paidEuros: 11.4,
      receipt: receipt('recu-cinema.pdf'),
      refund: refund('avoir-cinema.pdf'),
    },
    {
      perkId: 'perk-holidays',
      status: 'VALIDATED',
      daysAgo: 52,
      decidedAfter: 6,
      euros: 450,
      paidEuros: 180,
      receipt: receipt('recu-cheques-vacances.pdf'),
    },
    {
      perkId: 'perk-sport',
      status: 'REJECTED',
      daysAgo: 70,
      decidedAfter: 4,
      euros: 129,
      documents: [photo('chaussures.jpg')],
      refusal: [
        'Les chaussures ne sont pas prises en charge. Les abonnements et les cours le sont.',
        'Shoes are not covered. Subscriptions and lessons are.',
        'Schoenen worden niet vergoed. Abonnementen en lessen wel.',
      ],
    },
    {
      perkId: 'perk-sport',
      status: 'PROCESSED',
      daysAgo: 110,
      decidedAfter: 9,
      euros: 240,
      refundEuros: 192,
      documents: [pdf('abonnement-salle.pdf')],
      receipt: receipt('virement-sport.pdf'),
    },
    { perkId: 'perk-back-to-school', status: 'PROCESSED', daysAgo: 30, decidedAfter: 2, euros: 60 },
    { perkId: 'perk-travel', status: 'PROCESSED', daysAgo: 140, decidedAfter: 8, euros: 80 },
    { perkId: 'perk-culture', status: 'UNSPECIFIED', daysAgo: 160, euros: 20 },
  ],
  thomas: [
    {
      perkId: 'perk-children-christmas',
      status: 'NEW',
      daysAgo: 2,
      euros: 40,
      childId: 'child-lotte-org-brindille',
    },
    {
      perkId: 'perk-circus',
      organizationId: paquebot,
      status: 'VALIDATED',
      daysAgo: 6,
      decidedAfter: 1,
      quantity: 2,
      childId: 'child-lotte-org-paquebot',
    },
  ],
  ines: [
    {
      perkId: 'perk-welcome',
      organizationId: paquebot,
      status: 'PROCESSED',
      daysAgo: 25,
      decidedAfter: 1,
      euros: 50,
    },
    {
      perkId: 'perk-museum',
      organizationId: paquebot,
      status: 'PROCESSED',
      daysAgo: 12,
      decidedAfter: 1,
      quantity: 1,
    },
  ],
};

/** A person's requests, newest first. */
export const requestsOf = perPerson((personId, ledger): Request[] =>
  (seeds[personId] ?? [])
    .map(({ daysAgo, decidedAfter, ...seed }, index): Request => {
      const id = `request-${personId}-${index + 1}`;
      const withId = (document: GrantDocument, part: string | number) => ({
        ...document,
        id: `${id}-${part}`,
      });
      const createdAt = inDays(ledger.now(), -daysAgo) - index * 1_000;
      return {
        organizationId: brindille,
        ...seed,
        id,
        createdAt,
        changedAt: decidedAfter ? [createdAt, inDays(createdAt, decidedAfter)] : [createdAt],
        documents: (seed.documents ?? []).map((document, index) => withId(document, index + 1)),
        receipt: seed.receipt && withId(seed.receipt, 'receipt'),
        refund: seed.refund && withId(seed.refund, 'refund'),
      };
    })
    .sort((a, b) => b.createdAt - a.createdAt),
);
