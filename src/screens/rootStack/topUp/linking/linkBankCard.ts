import type { ApolloClient } from '@apollo/client';

import { track } from '@/core/analytics';
import { isRefused, mutateIdempotently, type MutationClient } from '@/core/gateway';
import { bankCardLink, GET_INFORMATIONS_TOP_UP, toTopUp, type BankCardLink } from '@/data/mealCard';
import { graphql } from '@/graphql/graphql';

import {
  getIntentId,
  getSheetState,
  preparePaymentSheet,
  presentPaymentSheet,
  throwIfNotFocused,
  type SheetPress,
} from '../paymentSheet';

export const PAYMENT_SHEET = graphql(`
  mutation PaymentSheet($beneficiaryId: ID) {
    paymentSheet(beneficiaryId: $beneficiaryId) {
      clientSecret
      customer
      ephemeralKey
      publishableKey
    }
  }
`);

export const CREATE_TOKENIZED_CARDS = graphql(`
  mutation createTokenizedCard($queryInput: TokenizedCardInput!) {
    createTokenizedCard(queryInput: $queryInput)
  }
`);

type Linking = SheetPress & { label: string };

/** After this, a press means another card rather than the one that was left unfinished. */
const RESUME_PERIOD = 3_600_000;

/** Links a bank card to pay what the meal card cannot. False if the user closes the sheet. */
export async function linkBankCard(client: MutationClient, press: Linking): Promise<boolean> {
  const { beneficiaryId, label } = press;
  const link = (await findConfirmedLink(beneficiaryId)) ?? (await collectBankCard(client, press));
  if (!link) return false;
  const setupIntentId = getIntentId(link.intent.clientSecret);
  try {
    await mutateIdempotently(
      client,
      CREATE_TOKENIZED_CARDS,
      { queryInput: { label, setupIntentId, userUuid: beneficiaryId } },
      {
        done: (response) => response.createTokenizedCard,
        find: async () =>
          (await readTokens(client, beneficiaryId)).some(
            (token) => !link.linkedTokens.includes(token),
          ),
      },
    );
  } catch (error) {
    if (isRefused(error)) await bankCardLink.remove(beneficiaryId);
    throw error;
  }
  await bankCardLink.remove(beneficiaryId);
  void track('linkCreditCard');
  return true;
}

/** The bank may have confirmed the last attempt since: the user must not have to repeat it. */
async function findConfirmedLink(beneficiaryId: string): Promise<BankCardLink | undefined> {
  const lastLink = await bankCardLink.get(beneficiaryId);
  if (!lastLink || Date.now() - lastLink.intentCreatedAt > RESUME_PERIOD) return undefined;
  return (await getSheetState(lastLink.intent)) === 'paid' ? lastLink : undefined;
}

async function collectBankCard(
  client: MutationClient,
  press: Linking,
): Promise<BankCardLink | undefined> {
  const { beneficiaryId, appearance } = press;
  const linkedTokens = await readTokens(client, beneficiaryId);
  // No `find`: this only creates an intent, which links nothing yet. A lost one is replaced.
  const { clientSecret, customer, ephemeralKey, publishableKey } = await mutateIdempotently(
    client,
    PAYMENT_SHEET,
    { beneficiaryId },
    { done: (response) => response.paymentSheet },
  );
  const intent = { kind: 'link' as const, clientSecret, customer, ephemeralKey, publishableKey };
  await preparePaymentSheet(intent, appearance);
  throwIfNotFocused(client, press);
  const link = { intent, intentCreatedAt: Date.now(), linkedTokens };
  await bankCardLink.set(beneficiaryId, link);
  return (await presentPaymentSheet(intent)) ? link : undefined;
}

async function readTokens(client: ApolloClient, beneficiaryId: string) {
  const { data } = await client.query({
    query: GET_INFORMATIONS_TOP_UP,
    variables: { beneficiaryId },
    // Not cached: the new card would switch to the next screen before the success has been read.
    fetchPolicy: 'no-cache',
  });
  const topUp = toTopUp(data);
  if (!topUp) throw new Error('The bank cards could not be read');
  return topUp.tokenizedCards?.map(({ token }) => token) ?? [];
}
