import type { Texts } from '../../../texts.ts';

/** A group of employees or children who get a grant on the same terms. */
export type Segment = {
  name: Texts;
  /** Limited to these employees. */
  people?: string[];
  /** Limited to children of these ages. */
  ages?: readonly [first: number, last: number];
  /** The document that a request must include. */
  attachment?: Texts;
  /** In euros, like all amounts of grants; the percentage is the employer's share. */
  payment?: { amount: number; supportedPercentage: number };
  endowment?: number;
  reimbursement?: { percentage: number; maxAmount: number };
};

/** A grant that an employer publishes. */
export type Perk = {
  id: string;
  name: Texts;
  description?: Texts;
  type: string;
  /** Defaults to the household. */
  target?: 'CHILD';
  startsAt?: number;
  endsAt?: number;
  multiUsage?: boolean;
  needValidation?: boolean;
  needOnlinePayment?: boolean;
  /** Tickets for all employees, and how many of them colleagues outside the sandbox have taken. */
  stock?: number;
  taken?: number;
  /** Maximum number of tickets per household or child. */
  maxQuantity?: number;
  ancvType?: string;
  ancvDeliveryPoint?: string;
  segments: readonly Segment[];
};

export const allEmployees: Texts = ['Tous les salariés', 'All employees', 'Alle werknemers'];
export const allChildren: Texts = ['Tous les enfants', 'All children', 'Alle kinderen'];
export const invoice: Texts = ['Facture acquittée', 'Paid invoice', 'Betaalde factuur'];
