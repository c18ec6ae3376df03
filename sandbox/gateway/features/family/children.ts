import { perPerson } from '../../feature.ts';
import { toDay } from '../../time.ts';

/** A child as one employer knows it. */
export type Child = {
  id: string;
  organizationId: string;
  firstname: string;
  lastname: string;
  birthdate: string;
};

const bornYearsAgo = (now: number, years: number) => {
  const date = new Date(now);
  return toDay(date.setFullYear(date.getFullYear() - years, date.getMonth() - 3));
};

const seeds: Record<string, (now: number) => Child[]> = {
  camille: (now) => [
    {
      id: 'child-zoe',
      organizationId: 'org-brindille',
      firstname: 'Zoé',
      lastname: 'Morel',
      birthdate: bornYearsAgo(now, 7),
    },
  ],
  thomas: (now) =>
    ['org-brindille', 'org-paquebot'].flatMap((organizationId) => [
      {
        id: `child-lotte-${organizationId}`,
        organizationId,
        firstname: 'Lotte',
        lastname: 'de Vries',
        birthdate: bornYearsAgo(now, 9),
      },
      {
        id: `child-sem-${organizationId}`,
        organizationId,
        firstname: 'Sem',
        lastname: 'de Vries',
        birthdate: bornYearsAgo(now, 14),
      },
    ]),
};

/** The user's children whom employers have accepted. */
export const childrenOf = perPerson((personId, ledger) => seeds[personId]?.(ledger.now()) ?? []);
