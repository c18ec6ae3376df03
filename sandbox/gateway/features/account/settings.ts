/*
 * Holds each person's biometry flag and newsletter choices, and resolves the reads and changes of
 * both. Everything goes through one per-person record that the mutations change in place, so later
 * reads see a change only if the same record is returned each time.
 */
import { checkIsSelf, type Context } from '../../context.ts';
import { perPerson } from '../../feature.ts';

/** What each person has opted in to. */
const settingsOf = perPerson((personId) => ({
  isBiometryEnabled: personId === 'camille',
  /** Organisations whose newsletter the person receives. */
  newsletters: new Set(personId === 'camille' ? ['org-brindille'] : []),
}));

const getUserSettings = ({ ledger, person }: Context) => settingsOf(ledger, person.id);

const toPreference = (orgId: string, newsletterOptIn: boolean) => ({
  __typename: 'CommunicationPreference',
  orgId,
  newsletterOptIn,
});

/**
 * Lists opt-ins only: an organisation that the user has opted out of is absent, not present with
 * false.
 */
export const communicationPreference = (_user: unknown, _args: unknown, context: Context) =>
  [...getUserSettings(context).newsletters].map((orgId) => toPreference(orgId, true));

export const beneficiary = (
  _root: unknown,
  { beneficiaryId }: { beneficiaryId: string },
  context: Context,
) => {
  checkIsSelf(context, beneficiaryId);
  const { isBiometryEnabled } = getUserSettings(context);
  return { id: context.person.id, isBiometryEnabled };
};

export const settingsMutations = {
  setCommunicationPreferences: (
    _root: unknown,
    { newsletterOptIn, orgId }: { newsletterOptIn: boolean; orgId: string },
    context: Context,
  ) => {
    // Membership is tested before the set is touched, so a refused request changes nothing.
    if (!context.account.organizationIds.includes(orgId)) {
      return {
        __typename: 'CommunicationError',
        description: 'The user is not a member.',
        errorCodes: ['NOT_FOUND'],
      };
    }
    const { newsletters } = getUserSettings(context);
    // Repeating a request is harmless: a set keeps one entry per organisation, and deleting an
    // absent one does nothing.
    if (newsletterOptIn) newsletters.add(orgId);
    else newsletters.delete(orgId);
    return toPreference(orgId, newsletterOptIn);
  },

  updateUserBiometryStatus: (
    _root: unknown,
    { input }: { input: { userBiometryStatus: 'DISABLED' | 'ENABLED' } },
    context: Context,
  ) => {
    const settings = getUserSettings(context);
    // Any status other than `ENABLED` switches biometry off.
    settings.isBiometryEnabled = input.userBiometryStatus === 'ENABLED';
    return { id: context.person.id, isBiometryEnabled: settings.isBiometryEnabled };
  },
};
