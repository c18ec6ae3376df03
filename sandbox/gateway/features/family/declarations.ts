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

/** A partner or child as declared by the user. */
export type Declaration = {
  id: string;
  organizationId: string;
  type: 'CHILD' | 'PARTNER';
  /** Set when the declaration changes an accepted child. */
  rightOwnerId?: string;
  firstname?: string;
  lastname?: string;
  relationship?: Union;
  unionDate?: string;
  birthdate?: string;
  documents: Document[];
  status: 'TO_CHECK' | 'REJECTED' | 'ACCEPTED';
  comment?: string;
};

type Family = {
  /** By employer. */
  partners: Map<string, Partner>;
  /** Whether there are dependent children, by employer. */
  answers: Map<string, boolean>;
  declarations: Declaration[];
  /** How many were ever declared, for unique ids. */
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

/** The declaration that `next` replaces: of the same partner or child, or a refused one. */
function findReplaced({ declarations }: Family, next: Omit<Declaration, 'id' | 'status'>) {
  const others = declarations.filter(
    (one) => one.organizationId === next.organizationId && one.type === next.type,
  );
  if (next.type === 'PARTNER') return others[0];
  if (next.rightOwnerId) return others.find((one) => one.rightOwnerId === next.rightOwnerId);
  const refused = others.filter((one) => one.status === 'REJECTED' && !one.rightOwnerId);
  const hasSameName = ({ firstname, lastname }: Declaration) =>
    firstname === next.firstname && lastname === next.lastname;
  return refused.find(hasSameName) ?? refused.find((one) => one.birthdate === next.birthdate);
}

export function declare(family: Family, declaration: Omit<Declaration, 'id' | 'status'>): void {
  const replaced = findReplaced(family, declaration);
  family.count += 1;
  family.declarations = [
    ...family.declarations.filter((one) => one !== replaced && one.status !== 'ACCEPTED'),
    { ...declaration, id: `declared-${family.count}`, status: 'TO_CHECK' },
  ];
}

/** Accepts a declaration, or refuses it if there is a comment. */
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
  declaration.status = 'ACCEPTED';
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
