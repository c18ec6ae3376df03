import { greyCoins } from '@/assets/illustrations/greyCoins';
import { useCustomQuery } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { useSignedInUser, withSignedInUser } from '@/core/session';
import { isShipped, type PurchasedCard } from '@/data/purchasedCards';
import { graphql } from '@/graphql/graphql';
import { formatLiteralDate, formatMoney } from '@/shared/format';
import { QueryBoundary } from '@/shared/page';
import { Icon, Text, TransactionItem, useScreenSpacing, View } from '@qirv-uikit';

const GET_MULTI_SHOP_CARD_TRANSACTIONS = graphql(`
  query GetMultiShopsCardTransactions($request: PageRequest!, $beneficiaryId: ID!, $cardId: Long!) {
    purchasedCard(beneficiaryId: $beneficiaryId, cardId: $cardId) {
      id
      ... on CardMultiShop {
        transactions(request: $request) {
          items {
            label
            mccCode
            transactionAmount {
              currency
              value
            }
            status
            merchantId
            transactionDate
            error
          }
        }
      }
    }
  }
`);

const allTransactions = { pageIndex: 0, pageSize: 999 };

/** The payments made with a card, once it has been shipped. */
export function PurchaseTransaction({ card }: { card: PurchasedCard }) {
  const user = useSignedInUser();
  const query = withSignedInUser(
    user,
    useCustomQuery(GET_MULTI_SHOP_CARD_TRANSACTIONS, {
      variables: { request: allTransactions, beneficiaryId: user.id, cardId: Number(card.id) },
      skip: !isShipped(card) || !user.id,
      fetchPolicy: 'cache-and-network',
      notifyOnNetworkStatusChange: true,
    }),
  );
  if (!isShipped(card)) return <EmptyTransactionMessage />;
  return (
    <QueryBoundary query={query}>
      {({ purchasedCard }, isComplete) => {
        const payments =
          purchasedCard && 'transactions' in purchasedCard && purchasedCard.transactions?.items;
        if (!payments || payments.length === 0) return isComplete && <EmptyTransactionMessage />;
        return payments.map(({ label, transactionAmount, transactionDate }, index) => (
          <View key={`${transactionDate} ${index}`}>
            <View
              paddingVertical="spacing75"
              paddingHorizontal="spacing300"
              backgroundColor="grey100"
            >
              <Text role="heading" variant="bodyM1" color="grey700">
                {formatLiteralDate(transactionDate)}
              </Text>
            </View>
            <TransactionItem
              item={{ label: label ?? '', transactionAmount: formatMoney(transactionAmount) }}
            />
          </View>
        ));
      }}
    </QueryBoundary>
  );
}

function EmptyTransactionMessage() {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  return (
    <View
      alignItems="center"
      paddingVertical="spacing650"
      backgroundColor="grey100"
      borderWidth={1}
      borderColor="grey200"
      borderRadius="radii100"
      style={{ marginHorizontal: margin }}
    >
      <Icon svg={greyCoins} size={40} />
      <Text variant="bodyS1" marginTop="spacing100">
        {i18n.t('purchaseDetail.emptyTransactionsMessage')}
      </Text>
    </View>
  );
}
