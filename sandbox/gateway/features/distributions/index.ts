/*
 * Serves the amounts in a user's wallets and lets the user share them with others. Sharing takes
 * cents from a source distribution, records a share for the sender and, if the receiver has an
 * account, adds a distribution there. The share and the received distribution have the same id, by
 * which a cancellation finds the receiver's copy before it refunds the source. Amounts stay in
 * whole cents inside the ledger and become money objects only when served.
 */
import { walletById } from '../../catalogue/wallets.ts';
import { pageOf, type Context, type Page } from '../../context.ts';
import { accountOf, type Commands, type Feature } from '../../feature.ts';
import { spendable, type Account, type Distribution } from '../../ledger/account.ts';
import { toCents, toMoney, type Money } from '../../money.ts';
import { organizationById } from '../../organizations.ts';
import { people } from '../../people.ts';
import { inLanguage, translate, type Language, type Texts } from '../../texts.ts';
import { toIsoTime } from '../../time.ts';

/**
 * Each entry gives the French, English and Dutch text, in that order.
 */
const reasons: Record<string, Texts> = {
  backToSchool: ['Rentrée scolaire', 'Back to school', 'Terug naar school'],
  birthday: ['Anniversaire', 'Birthday', 'Verjaardag'],
  children: ['Noël des enfants', 'Children’s Christmas', 'Kerst voor de kinderen'],
  christmas: ['Noël', 'Christmas', 'Kerstmis'],
  culture: ['Culture', 'Culture', 'Cultuur'],
  mistake: ['Versement annulé', 'Cancelled payment', 'Geannuleerde storting'],
  refund: ['Remboursement', 'Refund', 'Terugbetaling'],
  summer: ['Vacances d’été', 'Summer holidays', 'Zomervakantie'],
  welcome: ['Bienvenue', 'Welcome', 'Welkom'],
};

/**
 * Only money from an organisation can be shared, so an amount received from a colleague cannot be
 * passed on. No end date means that it never expires, and one that ends exactly now has already
 * expired.
 */
const isShareable = ({ cancelledAt, endsAt, from, leftCents }: Distribution, now: number) =>
  'organizationId' in from && !cancelledAt && leftCents > 0 && (endsAt ?? Infinity) > now;

const newestFirst = (a: { createdAt: number }, b: { createdAt: number }) =>
  b.createdAt - a.createdAt;

const userFields = {
  genericDistributions: (
    _user: unknown,
    { request, shareableOnly }: { request: Page; shareableOnly?: boolean | null },
    { account, language, ledger }: Context,
  ) => {
    const now = ledger.now();
    // With `shareableOnly`, a user whose sharing is disabled gets an empty list. Filtering makes a
    // new array, so the sort does not reorder the account's own list.
    const distributions = account.distributions
      .filter(
        (distribution) =>
          !shareableOnly || (account.sharingEnabled && isShareable(distribution, now)),
      )
      .sort(newestFirst);
    return {
      index: request.pageIndex,
      items: pageOf(distributions, request).map((distribution) =>
        serveDistribution(distribution, language),
      ),
    };
  },

  // Answers null, not an empty page, when the user has never shared anything. The shares are
  // copied first because sorting works in place. Cancelled shares stay in the list with their
  // cancellation date.
  sharedDistributions: (
    _user: unknown,
    { request }: { request: Page },
    { account, language }: Context,
  ) =>
    account.shares.length > 0
      ? {
          index: request.pageIndex,
          items: pageOf([...account.shares].sort(newestFirst), request).map((share) =>
            serveShare(share, language),
          ),
        }
      : null,

  // The page count rounds up: 21 credits at 10 per page make 3 pages, and no credits make 0.
  // Credits keep the order they have in the account.
  dpsAssignedCredits: (
    _user: unknown,
    { page }: { page: Page },
    { account, language }: Context,
  ) => ({
    index: page.pageIndex,
    totalItems: account.credits.length,
    totalPages: Math.ceil(account.credits.length / page.pageSize),
    items: pageOf(account.credits, page).map((credit) => ({
      id: credit.id,
      name: inLanguage(credit.name, language),
      benefit: credit.benefit,
      startDate: toIsoTime(credit.startsAt),
      endDate: toIsoTime(credit.endsAt),
      receivedAmount: toMoney(credit.cents),
      remainingAmount: toMoney(credit.leftCents),
      organization: organizationById(credit.organizationId),
    })),
  }),
};

function serveShare(share: Account['shares'][number], language: Language) {
  const wallet = walletById(share.walletId);
  const { mail, firstName, lastName } = share.receiver;
  // The receiver is identified by mail, since a share may go to someone without an account. An
  // unknown wallet leaves its name and type undefined.
  return {
    id: share.id,
    amount: toMoney(share.cents),
    receiver: { id: mail, email: mail, firstName, lastName },
    creationDate: toIsoTime(share.createdAt),
    endDate: toIsoTime(share.endsAt),
    cancellationDate: toIsoTime(share.cancelledAt),
    walletName: wallet?.names.find((name) => name.language === language)?.text,
    walletType: wallet?.type,
    canBeCancelled: share.canBeCancelled && !share.cancelledAt,
  };
}

function serveDistribution(distribution: Distribution, language: Language) {
  const wallet = walletById(distribution.walletId);
  const common = {
    id: distribution.id,
    amount: toMoney(distribution.cents),
    creationDate: toIsoTime(distribution.createdAt),
    endDate: toIsoTime(distribution.endsAt),
    cancellationDate: toIsoTime(distribution.cancelledAt),
    wallet,
    detail: { leftAmount: toMoney(distribution.leftCents) },
  };
  const { from } = distribution;
  // The presence of `organizationId` tells an employer's payment from a colleague's gift, and also
  // narrows the type for the code below.
  if ('organizationId' in from) {
    // A reason without texts borrows those of `welcome`, but the ids below keep the original
    // reason.
    const titles = reasons[from.reason] ?? reasons.welcome;
    return {
      ...common,
      __typename: 'OrganizationDistribution',
      reason: {
        id: `reason-${from.reason}-${distribution.walletId}`,
        name: titles && inLanguage(titles, language),
        titles: titles && translate(`reason-${from.reason}`, titles),
        visible: true,
        wallet,
      },
      organizationPreview: organizationById(from.organizationId),
    };
  }
  // The sender's login is the part of the mail before the @. Without a `personId`, `user` is null
  // and only the mail and names are served.
  return {
    ...common,
    __typename: 'UserDistribution',
    userPreview: {
      id: from.mail,
      email: from.mail,
      firstName: from.firstName,
      lastName: from.lastName,
      user: from.personId ? { id: from.personId, login: from.mail.split('@')[0] } : null,
    },
  };
}

const commands: Commands = {
  /** An employer puts `euros` into a wallet of the `person`. */
  receive: (ledger, body) => {
    const account = accountOf(ledger, body);
    const wallet = walletById(Number(body.walletId));
    // Rounding is needed because of floating point: 19.99 * 100 gives 1998.9999999999998, which
    // must become 1999.
    const cents = Math.round(Number(body.euros) * 100);
    // Written as a negated comparison so that NaN, from a missing or unreadable amount, is refused
    // as well. The check precedes all changes to the account.
    if (!wallet || !(cents > 0)) throw new TypeError('Expected a walletId and a positive amount.');
    if (!account.walletIds.includes(wallet.id)) account.walletIds.push(wallet.id);
    // Distributions and shares draw their ids from this one counter, so it must be raised before
    // each use.
    ledger.lastId += 1;
    account.distributions.push({
      id: ledger.lastId,
      walletId: wallet.id,
      cents,
      leftCents: cents,
      createdAt: ledger.now(),
      from: { organizationId: account.organizationIds[0] ?? '', reason: 'welcome' },
    });
  },

  /** The `person` spends `euros` from a wallet, as if on another phone. */
  spend: (ledger, body) => {
    let remaining = Math.round(Number(body.euros) * 100);
    // Empties the distributions in the order that `spendable` gives them. Spending 30 euros from
    // 20 and 25 takes all of the first and 10 of the second, leaving 15.
    for (const distribution of spendable(
      accountOf(ledger, body),
      Number(body.walletId),
      ledger.now(),
    )) {
      const cents = Math.min(remaining, distribution.leftCents);
      distribution.leftCents -= cents;
      remaining -= cents;
    }
    if (remaining !== 0)
      throw new TypeError('Expected a walletId and an amount within its balance.');
  },
};

type Request = {
  amount: Money;
  receiverFirstName: string;
  receiverLastName: string;
  receiverLogin: string;
};

const refusal = (code: string, message: string) => ({ __typename: 'GiftError', code, message });

function shareDistributionV2(
  _root: unknown,
  { distributionId, requests }: { distributionId: number; requests: Request[] },
  { account, ledger, person }: Context,
) {
  const source = account.distributions.find(({ id }) => id === distributionId);
  const now = ledger.now();
  // Applies the same test as the `shareableOnly` list, since the amount may have expired or been
  // spent after the client loaded it.
  if (!source || !account.sharingEnabled || !isShareable(source, now)) {
    return refusal('NOT_SHAREABLE', 'This amount cannot be shared.');
  }
  // An amount that cannot be converted becomes 0, which the check below refuses.
  const amounts = requests.map(({ amount }) => toCents(amount) ?? 0);
  const total = amounts.reduce((sum, cents) => sum + cents, 0);
  // All requests succeed or fail together. The total is compared, not each amount: two gifts of 30
  // euros from a remaining 50 are refused, though either would fit alone.
  if (amounts.some((cents) => !(cents > 0)) || total > source.leftCents) {
    return refusal('INVALID_AMOUNT', 'There is not as much left.');
  }
  source.leftCents -= total;
  requests.forEach((request, index) => {
    const cents = amounts[index] ?? 0;
    ledger.lastId += 1;
    // Used for both the share and the receiver's distribution. `cancelSharedDistribution` depends
    // on the two being equal.
    const id = ledger.lastId;
    // Both sides inherit the end date of the source, so sharing does not extend the life of the
    // money.
    const { walletId, endsAt } = source;
    account.shares.push({
      id,
      walletId,
      cents,
      receiver: {
        mail: request.receiverLogin,
        firstName: request.receiverFirstName,
        lastName: request.receiverLastName,
      },
      createdAt: now,
      endsAt,
      canBeCancelled: true,
      distributionId,
    });
    const colleague = people.find(({ mail }) => mail === request.receiverLogin);
    const receiver = colleague && ledger.accounts.get(colleague.id);
    // Someone without an account gets only the sender's share record. This leaves the callback for
    // one request, and the next ones still run.
    if (!receiver) return;
    if (!receiver.walletIds.includes(walletId)) receiver.walletIds.push(walletId);
    // With a person in `from` and no `organizationId`, the receiver can spend this amount but
    // `isShareable` rejects it.
    receiver.distributions.push({
      id,
      walletId,
      cents,
      leftCents: cents,
      createdAt: now,
      endsAt,
      from: {
        mail: person.mail,
        firstName: person.firstName,
        lastName: person.lastName,
        personId: person.id,
      },
    });
  });
  return { __typename: 'DistributionDetail', amount: toMoney(total) };
}

/** Refunds the sender, unless the recipient has spent any of it. */
function cancelSharedDistribution(
  _root: unknown,
  { distributionId }: { distributionId: number },
  { account, ledger }: Context,
): boolean {
  // Despite its name, the argument holds the id of the share. The distribution that the money came
  // from is in `share.distributionId`.
  const share = account.shares.find(({ id }) => id === distributionId);
  // A share that is already cancelled stops here, so its amount is refunded only once.
  if (!share?.canBeCancelled || share.cancelledAt) return false;
  // The share does not store the receiver's person id, so all accounts are searched for the
  // distribution with the same id.
  const received = [...ledger.accounts.values()]
    .flatMap((other) => other.distributions)
    .find(
      (distribution) =>
        distribution.id === distributionId && !('organizationId' in distribution.from),
    );
  // Any spending leaves less than the original amount and blocks the cancellation. If no received
  // copy exists, nothing can have been spent from it and the refund goes ahead.
  if (received && received.leftCents < received.cents) return false;
  const now = ledger.now();
  // Setting the remainder to 0 takes the money from the receiver before the sender gets it back.
  // Without this, it would count twice.
  if (received) Object.assign(received, { cancelledAt: now, leftCents: 0 });
  Object.assign(share, { cancelledAt: now, canBeCancelled: false });
  const source = account.distributions.find(({ id }) => id === share.distributionId);
  // Undoes the deduction made when sharing: 50 euros less a gift of 20 leaves 30, and cancelling
  // restores 50.
  if (source) source.leftCents += share.cents;
  return true;
}

export const distributions: Feature = {
  commands,
  resolvers: {
    Mutation: { cancelSharedDistribution, shareDistributionV2 },
    AuthenticatedUser: userFields,
  },
};
