import type { Context } from '../../context.ts';
import type { Feature } from '../../feature.ts';
import { childrenOf } from './children.ts';

type Profile = { orgaId: string };

/** What an employer knows of the user's family. */
const profile = {
  rightsOwners: ({ orgaId }: Profile, _args: unknown, { ledger, person }: Context) => {
    const children = childrenOf(ledger, person.id).filter(
      ({ organizationId }) => organizationId === orgaId,
    );
    return { partner: null, children, hasFilledChildren: children.length > 0 };
  },
};

export const family: Feature = {
  resolvers: {
    PacUserExtendedProfileBenef: profile,
    PacExtendedProfile: {
      rightsOwnerConf: ({ orgaId }: Profile) => ({
        orgaId,
        childActivated: true,
        partnerActivated: true,
      }),
    },
  },
};
