import { checkIsSelf, gatewayError, type Context } from '../../context.ts';
import type { Feature } from '../../feature.ts';
import { organizationById } from '../../organizations.ts';
import { addressIdOf } from '../account/address.ts';
import { createMealCard, foodOf } from '../mealCard/food.ts';
import { serveMealCard } from '../mealCard/userFood.ts';

/** The employers' office addresses, all in Nantes. */
const streets: Record<string, string> = {
  'org-brindille': '40 quai des Étincelles',
  'org-cantine': '2 rue de la Criée',
  'org-paquebot': '17 boulevard du Large',
};

const officesOf = ({ account }: Context) =>
  account.organizationIds.flatMap((id) => {
    const organization = organizationById(id);
    const street = streets[id];
    if (!organization || !street) return [];
    return {
      id: `office-${id}`,
      addressId: id,
      label: 'Accueil',
      recipient: organization.name,
      addressLine1: street,
      zipCode: '44000',
      city: 'Nantes',
      countryIsoCode: 'FRA',
    };
  });

type Order = { beneficiaryId: string; organizationDeliveryAddressId: string };

/** Orders a new card; the old one stays valid until it expires. */
function orderCard(_root: unknown, { queryInput }: { queryInput: Order }, context: Context) {
  checkIsSelf(context, queryInput.beneficiaryId);
  const { account, ledger, person } = context;
  const addressId = queryInput.organizationDeliveryAddressId;
  const isAddressValid =
    officesOf(context).some(({ id }) => id === addressId) ||
    (account.address && addressId === addressIdOf(account));
  const food = foodOf(ledger, person.id);
  if (!food || !isAddressValid)
    throw gatewayError('NOT_FOUND', 'There is no such card or address.');

  ledger.lastId += 1;
  const last4 = String(9000 + (ledger.lastId % 1000));
  const card = createMealCard(ledger.now(), person.id, last4, {
    status: 'PENDING',
    expiresIn: 1095,
  });
  food.cards = [...food.cards.filter(({ id }) => id), card];
  return serveMealCard(card);
}

export const orderNewCard: Feature = {
  resolvers: {
    Query: {
      foodOrganizationShippingAddresses: (
        _root: unknown,
        { beneficiaryId }: { beneficiaryId: string },
        context: Context,
      ) => {
        checkIsSelf(context, beneficiaryId);
        return officesOf(context);
      },
    },
    Mutation: { createCardForBeneficiary: orderCard },
  },
};
