import { randomUUID } from 'node:crypto';

import { walletById } from '../catalogue/wallets.ts';
import type { Context } from '../context.ts';
import { balanceOf, spendable, type Account } from '../ledger/account.ts';
import { toMoney } from '../money.ts';
import { organizationById, type Organization } from '../organizations.ts';
import { toMoment } from '../time.ts';
import { distributionFields } from './distributions.ts';
import { purchasedCards } from './purchasedCards.ts';
import { endowmentDetail } from './shops.ts';

const locales = { en: 'en_GB', fr: 'fr_FR', nl: 'nl_BE' };

export const userQueries = {
  authenticatedUser: (_root: unknown, _args: unknown, context: Context) => {
    const { account, baseUrl, person } = context;
    const organizations = account.organizationIds
      .map(organizationById)
      .filter((one) => one !== undefined);
    return {
      id: person.id,
      login: person.login,
      firstName: person.firstName,
      lastName: person.lastName,
      birthDate: account.birthDate,
      locale: locales[account.language],
      mail: person.mail,
      phoneNumber: account.phoneNumber,
      foodIsUserWalletExists: account.food !== null,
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
      extendedProfiles: account.profiles.map((profile) => ({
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
      })),
      savedAmount: toMoney(account.savedCents),
      endowments: () => endowments(context),
      endowmentDetail: ({ id }: { id: number }) => endowmentDetail(id, context),
      purchasedCards: (args: Parameters<typeof purchasedCards>[0]) => purchasedCards(args, context),
      franceBilletSsoLink: ({ path }: { path?: string | null }) => ticketOfficeLink(path, baseUrl),
      ...distributionFields,
    };
  },
};

function endowments({ account, ledger }: Context) {
  const now = ledger.now();
  return account.walletIds.map((id) => {
    const balance = balanceOf(account, id, now);
    return {
      id,
      wallet: walletById(id),
      remainingAmount: balance === undefined ? null : toMoney(balance),
      nextExpirationDate: toMoment(spendable(account, id, now)[0]?.endsAt),
    };
  });
}

function shippingAddress({ address, personId }: Account) {
  if (!address) return null;
  return {
    id: `address-${personId}`,
    label: address.label,
    recipient: [address.firstName, address.lastName].filter(Boolean).join(' '),
    addressLine1: address.streetLineOne,
    addressLine2: address.streetLineTwo,
    zipCode: address.zipCode,
    city: address.city,
    countryIsoCode: address.country,
  };
}

function ticketOfficeLink(path: string | null | undefined, baseUrl: string) {
  const target = new URL(`${baseUrl}/gateway/ticket-office`);
  target.searchParams.set('path', path ?? '/');
  target.searchParams.set('ticket', randomUUID());
  return { __typename: 'FranceBilletSsoLink', url: target.href };
}

export const organizationResolvers = {
  isModuleSubscribed: ({ modules }: Organization, { moduleCode }: { moduleCode: string }) =>
    modules.includes(moduleCode),
};

type Device = { deviceToken: string; locale: string; timezone: string };

export const deviceMutations = {
  registerDevice: (_root: unknown, { input }: { input: Device }, { account, ledger }: Context) => {
    // A phone belongs to whoever signed in on it last.
    for (const other of ledger.accounts.values()) other.devices.delete(input.deviceToken);
    account.devices.set(input.deviceToken, { ...input, badge: 0 });
    return true;
  },

  unregisterDevice: (
    _root: unknown,
    { input }: { input: { deviceToken: string } },
    { account }: Context,
  ) => account.devices.delete(input.deviceToken),

  resetBadgeCountIOS: (_root: unknown, _args: unknown, { account }: Context) => {
    for (const device of account.devices.values()) device.badge = 0;
    return true;
  },

  /** Files are written to the sandbox's storage under a key that nobody can guess. */
  createPresignedUrl: (_root: unknown, _args: unknown, { baseUrl, person }: Context) => {
    const s3Key = `${person.id}-${randomUUID()}`;
    return { s3Key, url: `${baseUrl}/storage/${s3Key}` };
  },
};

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

export const countryQueries = {
  countryCodes: () =>
    Object.entries(prefixes).map(([iso, prefix]) => ({ iso, prefix: `+${prefix}` })),
};
