/*
 * Keeps each person's family by employer and takes declarations from submission to review.
 * `declare` adds one as `TO_CHECK`, in place of an earlier one where they match. A review then
 * refuses it with a comment, or accepts it and copies its details to the partners or children. The
 * functions change the per-person records in place, so they rely on getting the same record back
 * on each call.
 */
import { perPerson } from '../../feature.ts';
import type { Ledger } from '../../ledger/orders.ts';
import type { Document } from '../profile/answers.ts';
import { childrenOf } from './children.ts';

type UnionType = 'MARRIAGE' | 'PACS' | 'SINGLE';

type Partner = {
  id: string;
  firstname?: string;
  lastname?: string;
  unionDate?: string;
  unionType: UnionType;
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
  relationship?: UnionType;
  unionDate?: string;
  birthdate?: string;
  documents: Document[];
  status: 'TO_CHECK' | 'REJECTED' | 'ACCEPTED';
  /**
   * Set by a review together with `REJECTED`.
   */
  comment?: string;
};

type Family = {
  /** By employer. */
  partners: Map<string, Partner>;
  /** Whether there are dependent children, by employer. */
  hasDependentChildren: Map<string, boolean>;
  declarations: Declaration[];
  /** Number of declarations ever made, for unique ids. */
  count: number;
};

/**
 * Functions, not plain values, so that each call builds new maps and a change in one ledger cannot
 * show up in another.
 */
const seeds: Record<string, () => Partial<Family>> = {
  camille: () => ({ hasDependentChildren: new Map([['org-brindille', true]]) }),
  ines: () => ({ hasDependentChildren: new Map([['org-paquebot', true]]) }),
  thomas: () => ({
    hasDependentChildren: new Map([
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

/**
 * The seed is spread last so that it replaces the empty defaults. A person without a seed keeps
 * them.
 */
export const familyOf = perPerson((personId): Family => ({
  partners: new Map(),
  hasDependentChildren: new Map(),
  declarations: [],
  count: 0,
  ...seeds[personId]?.(),
}));

/**
 * The declaration that `next` replaces: one of the partner, one that changes the same accepted child,
 * or a refused one of the same name or birth date.
 */
function findReplaced({ declarations }: Family, next: Omit<Declaration, 'id' | 'status'>) {
  const sameType = declarations.filter(
    ({ organizationId, type }) => organizationId === next.organizationId && type === next.type,
  );
  // Each new partner declaration replaces the previous one for that employer, so there is at most
  // one to find.
  if (next.type === 'PARTNER') return sameType[0];
  // Returns even when nothing matches: a change to an accepted child must not replace a refused
  // new child that happens to have the same name.
  if (next.rightOwnerId)
    return sameType.find(({ rightOwnerId }) => rightOwnerId === next.rightOwnerId);
  // A new child replaces only refused declarations, so one still waiting for review stays, even
  // with the same name.
  const refused = sameType.filter(
    ({ rightOwnerId, status }) => status === 'REJECTED' && !rightOwnerId,
  );
  const hasSameName = ({ firstname, lastname }: Declaration) =>
    firstname === next.firstname && lastname === next.lastname;
  // The name goes first because twins share a birth date. If both were refused, declaring the
  // second again must replace the second, not the first one found. The date then catches a
  // corrected name.
  return refused.find(hasSameName) ?? refused.find(({ birthdate }) => birthdate === next.birthdate);
}

export function declare(family: Family, declaration: Omit<Declaration, 'id' | 'status'>): void {
  const replaced = findReplaced(family, declaration);
  // Counts up even when a declaration is replaced. After two declarations of which one replaced
  // the other, the next is `declared-3`; an id based on the list's length would repeat.
  family.count += 1;
  // Accepted declarations are dropped here, as their details were copied at the review. Until then
  // they remain in the list.
  family.declarations = [
    ...family.declarations.filter((other) => other !== replaced && other.status !== 'ACCEPTED'),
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
  const declaration = family.declarations.find((declaration) => declaration.id === id);
  if (!declaration) throw new TypeError(`${personId} has not declared ${id}.`);
  // An empty comment counts as none and so accepts the declaration.
  if (comment) {
    // The refused declaration stays in the list, where the user can read the comment and a new
    // attempt can replace it.
    Object.assign(declaration, { comment, status: 'REJECTED' });
    return;
  }
  declaration.status = 'ACCEPTED';
  const { organizationId, firstname = '', lastname = '', documents: files } = declaration;
  if (declaration.type === 'PARTNER') {
    const { unionDate, relationship: unionType = 'SINGLE' } = declaration;
    const partner = { id: `partner-${id}`, firstname, lastname, unionDate, unionType, files };
    // Overwrites any partner that this employer had already accepted.
    family.partners.set(organizationId, partner);
    return;
  }
  const children = childrenOf(ledger, personId);
  // For a new child, `rightOwnerId` is undefined and matches nothing, so the child is added below.
  const existing = children.find((child) => child.id === declaration.rightOwnerId);
  const details = { firstname, lastname, birthdate: declaration.birthdate ?? '', files };
  // The details leave out `id` and `organizationId`, so an existing child keeps both and later
  // changes can still refer to it.
  if (existing) Object.assign(existing, details);
  else children.push({ id: `child-${id}`, organizationId, ...details });
}
