import type { Texts } from '../../../texts.ts';

/** Those who get the same of a grant. */
export type Segment = {
  name: Texts;
  /** Only these of the employer's people. */
  people?: string[];
  /** Only children of these years. */
  ages?: readonly [first: number, last: number];
  /** What has to be sent with a request. */
  attachment?: Texts;
  /** In euros, as all amounts of grants. */
  payment?: { amount: number; supportedPercentage: number };
  endowment?: number;
  reimbursement?: { percentage: number; maxAmount: number };
};

/** What an employer grants. */
export type Perk = {
  id: string;
  name: Texts;
  description?: Texts;
  type: string;
  /** For the household unless told. */
  target?: 'CHILD';
  startsAt?: number;
  endsAt?: number;
  multiUsage?: boolean;
  needValidation?: boolean;
  needOnlinePayment?: boolean;
  /** Tickets for everybody, and how many of them colleagues outside the sandbox have taken. */
  stock?: number;
  taken?: number;
  /** Tickets for one household or one child. */
  maxQuantity?: number;
  ancvType?: string;
  ancvDeliveryPoint?: string;
  segments: readonly Segment[];
};

export const everybody: Texts = ['Tous les salariés', 'All employees', 'Alle werknemers'];
export const allChildren: Texts = ['Tous les enfants', 'All children', 'Alle kinderen'];
export const invoice: Texts = ['Facture acquittée', 'Paid invoice', 'Betaalde factuur'];
