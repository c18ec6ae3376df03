import type { Context } from '../../context.ts';
import type { Feature } from '../../feature.ts';

const extendedProfiles = (_user: unknown, _args: unknown, { account, person }: Context) =>
  account.profiles.map((profile) => ({
    orgaId: profile.organizationId,
    userId: person.id,
    userEpCompletionRate: {
      __typename: 'PacUserEpCompletionRateResponse',
      completionRate: profile.completionRate,
    },
    adCurrentRequest: profile.pendingRequestId
      ? {
          id: profile.pendingRequestId,
          type: 'ADDITIONAL_DATA',
          status: 'IN_PROGRESS',
          records: [],
        }
      : null,
  }));

export const profile: Feature = { resolvers: { AuthenticatedUser: { extendedProfiles } } };
