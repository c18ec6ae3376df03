/*
 * Supplies the children that employers have accepted, starting from sample data for a few people
 * and from an empty list for others. Birth dates are computed from the ledger's clock, so the ages
 * hold whenever the sandbox runs. A child known to two employers is two records with different
 * ids, so a change accepted by one employer leaves the other's record alone.
 */
import { perPerson } from '../../feature.ts';
import { toIsoDate } from '../../time.ts';
import type { Document } from '../profile/answers.ts';

/** A child as one employer knows it. */
export type Child = {
  id: string;
  organizationId: string;
  firstname: string;
  lastname: string;
  birthdate: string;
  files: Document[];
};

/**
 * Goes back three more months so that the birthday has already passed. For age 7 on 15 February
 * 2025, the month becomes negative and `setFullYear` rolls over to November 2017.
 */
const bornYearsAgo = (now: number, years: number) => {
  const date = new Date(now);
  return toIsoDate(date.setFullYear(date.getFullYear() - years, date.getMonth() - 3));
};

type Seed = { id: string; firstname: string; lastname: string; age: number };

const toChild = (
  { id, firstname, lastname, age }: Seed,
  organizationId: string,
  now: number,
): Child => ({
  id,
  organizationId,
  firstname,
  lastname,
  birthdate: bornYearsAgo(now, age),
  files: [{ id: `file-${id}`, name: `${firstname.toLowerCase()}.pdf` }],
});

const fabreChildren = ['Ava', 'Basile', 'Chloé', 'Dario', 'Elsa', 'Félix', 'Gaïa', 'Jean-Pierre'];

const seeds: Record<string, (now: number) => Child[]> = {
  camille: (now) => [
    toChild({ id: 'child-zoe', firstname: 'Zoé', lastname: 'Morel', age: 7 }, 'org-brindille', now),
  ],
  // The index gives ids 1 to 8 and ages 2 to 9. Eight children leave room for two more under the
  // limit of ten that the declaration mutation applies.
  ines: (now) =>
    fabreChildren.map((firstname, index) =>
      toChild(
        { id: `child-fabre-${index + 1}`, firstname, lastname: 'Fabre', age: index + 2 },
        'org-paquebot',
        now,
      ),
    ),
  thomas: (now) =>
    ['org-brindille', 'org-paquebot'].flatMap((organizationId) => [
      toChild(
        { id: `child-lotte-${organizationId}`, firstname: 'Lotte', lastname: 'de Vries', age: 9 },
        organizationId,
        now,
      ),
      toChild(
        { id: `child-sem-${organizationId}`, firstname: 'Sem', lastname: 'de Vries', age: 14 },
        organizationId,
        now,
      ),
    ]),
};

/** The user's children whom employers have accepted. */
export const childrenOf = perPerson((personId, ledger) => seeds[personId]?.(ledger.now()) ?? []);
