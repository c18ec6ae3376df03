/*
 * Resolves the signed-in user's account: identity, address, bank details, phones and single-use
 * tokens, with two commands that reach the same accounts by person. Names and mail live in a
 * per-person record, while the rest is read from the account in the context. The two profile
 * mutations write first and then answer through the resolver that also serves the query, so their
 * response shows the new state. Newsletter and biometry settings come from the settings module and
 * are only registered here.
 */
import { randomUUID } from 'node:crypto';

import { checkIsSelf, type Context } from '../../context.ts';
import { accountOf, perPerson, type Commands, type Feature } from '../../feature.ts';
import { organizationById, type Organization } from '../../organizations.ts';
import { people } from '../../people.ts';
import { saveAddress, shippingAddress, type AddressPatch } from './address.ts';
import { beneficiary, communicationPreference, settingsMutations } from './settings.ts';

/**
 * Looked up by the account's language, so a new language needs an entry here or the user's locale
 * becomes undefined.
 */
const locales = { en: 'en_GB', fr: 'fr_FR', nl: 'nl_BE' };

/** The part of the user's identity that they can edit. */
const identityOf = perPerson((personId) => {
  // An unknown id gives three undefined fields instead of an error. The record is changed in place
  // later, which relies on the same object coming back for the same ledger and person.
  const person = people.find(({ id }) => id === personId);
  return { firstName: person?.firstName, lastName: person?.lastName, mail: person?.mail };
});

/** The base fields; other features extend the user with their own. */
const authenticatedUser = (
  _root: unknown,
  _args: unknown,
  { account, baseUrl, ledger, person }: Context,
) => {
  // Ids without a matching organisation are dropped here, so both lists built from this one can
  // use each entry without a check.
  const organizations = account.organizationIds
    .map(organizationById)
    .filter((organization) => organization !== undefined);
  // Missing bank details are served as a typed error, not as null, so clients must look at
  // `__typename`. Organisations without a site appear among the user's organisations but not in
  // `kalumsitesInfo`.
  return {
    id: person.id,
    login: person.login,
    ...identityOf(ledger, person.id),
    birthDate: account.birthDate,
    locale: locales[account.language],
    phoneNumber: account.phoneNumber,
    sharingConfig: { sharingEnabled: account.sharingEnabled },
    allOrganizationSpecificData: organizations.map((organization) => ({ organization })),
    shippingAddress: shippingAddress(account),
    bankingCards: account.bankingCards,
    bankDetails: account.bankDetails
      ? { __typename: 'PacBankDetails', userId: person.id, ...account.bankDetails }
      : { __typename: 'GestionError', errorCodes: ['NOT_FOUND'] },
    kalumsitesInfo: organizations
      .filter(({ site }) => site)
      .map((organization) => ({
        beneficiaryUrl: `${baseUrl}/gateway/sites/${organization.site}`,
        organization,
      })),
  };
};

const updateCreateAuthenticatedUserBillingAndShippingAddress = (
  _root: unknown,
  { patch }: { patch: AddressPatch },
  context: Context,
) => {
  // This must come first, because the resolver below reads the address back from the same account.
  saveAddress(context.account, patch);
  return authenticatedUser(_root, {}, context);
};

type IdentityPatch = { firstName: string; lastName: string; email: string; language: string };

const updateSelfPersonalInformation = (
  _root: unknown,
  { patch: { email: mail, firstName, lastName } }: { patch: IdentityPatch },
  context: Context,
) => {
  // The input says `email` but the record says `mail`. The rename in the parameters matters: with
  // the wrong key, the resolver would go on serving the old address.
  Object.assign(identityOf(context.ledger, context.person.id), { firstName, lastName, mail });
  return authenticatedUser(_root, {}, context);
};

const pacDeleteBankDetails = (_root: unknown, _args: unknown, { account }: Context) => {
  // Deleting twice gives this error the second time, the same one that the user query shows when
  // there are no details.
  if (!account.bankDetails) return { __typename: 'GestionError', errorCodes: ['NOT_FOUND'] };
  account.bankDetails = null;
  return { __typename: 'PacEmpty' };
};

/** Single-use tokens for changing a phone number or password at the identity provider. */
const createToken =
  (type: 'INVITATION' | 'RESET_PASSWORD') =>
  (_root: unknown, { userId }: { userId: string }, context: Context) => {
    // Here, the id is required: an empty one must not pass as a missing one.
    checkIsSelf(context, userId || 'nobody');
    // The result of the check above is not used, so it can only stop the request by throwing. The
    // token is therefore issued after it, and for the signed-in person, not for the id in the
    // arguments.
    const id = context.issueSingleUseToken(context.person.id);
    return { id, type, userId, creationDate: new Date(context.ledger.now()).toISOString() };
  };

const organization = {
  // The parent is the whole organisation object, as placed in the user's answer by
  // `authenticatedUser`.
  isModuleSubscribed: ({ modules }: Organization, { moduleCode }: { moduleCode: string }) =>
    modules.includes(moduleCode),
};

type Device = { deviceToken: string; locale: string; timezone: string };

const devices = {
  registerDevice: (_root: unknown, { input }: { input: Device }, { account, ledger }: Context) => {
    // A phone belongs to the user who signed in on it last.
    for (const other of ledger.accounts.values()) other.devices.delete(input.deviceToken);
    // Registering a known phone replaces its entry, which also sets its badge count back to 0.
    account.devices.set(input.deviceToken, { ...input, badge: 0 });
    return true;
  },

  // Looks only at the user's own phones and answers false if the token is not among them.
  unregisterDevice: (
    _root: unknown,
    { input }: { input: { deviceToken: string } },
    { account }: Context,
  ) => account.devices.delete(input.deviceToken),

  resetBadgeCountIOS: (_root: unknown, _args: unknown, { account }: Context) => {
    for (const device of account.devices.values()) device.badge = 0;
    return true;
  },

  /** Uploads go to the sandbox's storage, under an unguessable key. */
  createPresignedUrl: (_root: unknown, _args: unknown, { baseUrl, person }: Context) => {
    // The random part gives every call a new key, so two uploads by one person do not overwrite
    // each other.
    const s3Key = `${person.id}-${randomUUID()}`;
    return { s3Key, url: `${baseUrl}/storage/${s3Key}` };
  },
};

/**
 * Keyed by country, because a prefix does not identify one: CA and US share 1.
 */
const prefixes = {
  FR: 33,
  BE: 32,
  LU: 352,
  CH: 41,
  MC: 377,
  DE: 49,
  NL: 31,
  ES: 34,
  IT: 39,
  PT: 351,
  GB: 44,
  IE: 353,
  PL: 48,
  RO: 40,
  GP: 590,
  MQ: 596,
  GF: 594,
  RE: 262,
  MA: 212,
  TN: 216,
  DZ: 213,
  SN: 221,
  CA: 1,
  US: 1,
};

/**
 * Adds the plus sign, so FR with 33 becomes `+33`.
 */
const countryCodes = () =>
  Object.entries(prefixes).map(([iso, prefix]) => ({ iso, prefix: `+${prefix}` }));

const commands: Commands = {
  /** The push tokens of the `person`'s phones. */
  devices: (ledger, body) => [...accountOf(ledger, body).devices.keys()],
  /** Changes the `person`'s `phoneNumber`. */
  'phone-number': (ledger, body) => {
    accountOf(ledger, body).phoneNumber = String(body.phoneNumber);
    return {};
  },
};

export const account: Feature = {
  commands,
  resolvers: {
    Query: { authenticatedUser, beneficiary, countryCodes },
    AuthenticatedUser: { communicationPreference },
    Mutation: {
      ...devices,
      ...settingsMutations,
      updateCreateAuthenticatedUserBillingAndShippingAddress,
      updateSelfPersonalInformation,
      pacDeleteBankDetails,
      createResetPhoneSingleUseToken: createToken('INVITATION'),
      createResetPasswordSingleUseToken: createToken('RESET_PASSWORD'),
    },
    Organization: organization,
  },
};
