import { perPerson } from '../../feature.ts';
import type { Ledger } from '../../ledger/orders.ts';
import type { Document } from '../profile/answers.ts';
import { childrenOf } from './children.ts';

type Union = 'MARRIAGE' | 'PACS' | 'SINGLE';

export type Partner = {
  id: string;
  firstname?: string;
  lastname?: string;
  unionDate?: string;
  unionType: Union;
  files: Document[];
};

/** Somebody as the user has declared them. */
export type Declaration = {
  id: string;
  organizationId: string;
  type: 'CHILD' | 'PARTNER';
  /** The accepted child that changes. */
  rightOwnerId?: string;
  firstname?: string;
  lastname?: string;
  relationship?: Union;
  unionDate?: string;
  birthdate?: string;
  documents: Document[];
  status: 'TO_CHECK' | 'REJECTED';
  comment?: string;
};

type Family = {
  /** By employer. */
  partners: Map<string, Partner>;
  /** Whether there are dependent children, by employer. */
  answers: Map<string, boolean>;
  declarations: Declaration[];
  /** How many there have been. */
  count: number;
};

const seeds: Record<string, () => Partial<Family>> = {
  camille: () => ({ answers: new Map([['org-brindille', true]]) }),
  ines: () => ({ answers: new Map([['org-paquebot', true]]) }),
  thomas: () => ({
    answers: new Map([
      ['org-brindille', true],
      ['org-paquebot', false],
    ]),
    partners: new Map([
      [
        'org-brindille',
        {
          id: 'partner-sanne',
          firstname: 'Sanne',
          lastname: 'Bakker',
          unionDate: '2014-06-21',
          unionType: 'PACS',
          files: [{ id: 'file-sanne', name: 'pacs.pdf' }],
        },
      ],
    ]),
  }),
};

export const familyOf = perPerson((personId): Family => ({
  partners: new Map(),
  answers: new Map(),
  declarations: [],
  count: 0,
  ...seeds[personId]?.(),
}));

/** A partner is declared anew as a whole, and so is a change to a child. */
export function declare(family: Family, declaration: Omit<Declaration, 'id' | 'status'>): void {
  const { organizationId, type, rightOwnerId } = declaration;
  const isReplaced = (earlier: Declaration) =>
    earlier.organizationId === organizationId &&
    earlier.type === type &&
    (type === 'PARTNER' || (rightOwnerId !== undefined && earlier.rightOwnerId === rightOwnerId));
  family.count += 1;
  family.declarations = [
    ...family.declarations.filter((earlier) => !isReplaced(earlier)),
    { ...declaration, id: `declared-${family.count}`, status: 'TO_CHECK' },
  ];
}

/** What the employer says to a declaration. With a comment, it is no. */
export function reviewDeclaration(
  ledger: Ledger,
  personId: string,
  { id, comment }: { id: string; comment?: string },
): void {
  const family = familyOf(ledger, personId);
  const declaration = family.declarations.find((one) => one.id === id);
  if (!declaration) throw new TypeError(`${personId} has not declared ${id}.`);
  if (comment) {
    Object.assign(declaration, { comment, status: 'REJECTED' });
    return;
  }
  family.declarations = family.declarations.filter((one) => one !== declaration);
  const { organizationId, firstname = '', lastname = '', documents: files } = declaration;
  if (declaration.type === 'PARTNER') {
    const { unionDate, relationship: unionType = 'SINGLE' } = declaration;
    const partner = { id: `partner-${id}`, firstname, lastname, unionDate, unionType, files };
    family.partners.set(organizationId, partner);
    return;
  }
  const children = childrenOf(ledger, personId);
  const changed = children.find((child) => child.id === declaration.rightOwnerId);
  const news = { firstname, lastname, birthdate: declaration.birthdate ?? '', files };
  if (changed) Object.assign(changed, news);
  else children.push({ id: `child-${id}`, organizationId, ...news });
}
