import { useNavigation } from '@react-navigation/native';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import type { MealCardTransaction } from '@/data/mealCard';
import { getRowKeys } from '@/shared/getRowKeys';
import { QueryBoundary } from '@/shared/page';
import { useScreenSpacing } from '@qirv-uikit';
import { Button, Text, View } from '@tivra-uikit';

import { useFoodTransactions } from '../data/useFoodTransactions';
import { FoodTransactionItemWithIcon } from '../transactions/FoodTransactionItemWithIcon';
import { NoFoodTransactions } from '../transactions/NoFoodTransactions';
import { buildTransactionItem, sortByDate } from '../transactions/transactionItem';
import { useTransactionDetail } from '../transactions/useTransactionDetail';

const MAX_ROWS = 5;

/** Loads the whole transaction history, so don't render it before the rest of the home. */
export function HomeFoodTransaction() {
  const { i18n } = useLocalization();
  return (
    <View gap="100">
      <Text role="heading" variant="bodyPlumpLg">
        {i18n.t('home.foodTransaction.label')}
      </Text>
      <QueryBoundary query={useFoodTransactions()}>
        {(transactions, isComplete) =>
          transactions.length > 0 ? (
            <HomeFoodLastTransactions transactions={transactions} />
          ) : (
            isComplete && <NoFoodTransactions />
          )
        }
      </QueryBoundary>
    </View>
  );
}

interface Props {
  transactions: readonly MealCardTransaction[];
}

function HomeFoodLastTransactions({ transactions }: Props) {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const navigation = useNavigation();
  const { showDetail, detail } = useTransactionDetail();
  const latest = sortByDate(transactions).slice(0, MAX_ROWS).map(buildTransactionItem);
  const keys = getRowKeys(latest, ({ id }) => id);

  function seeAll() {
    void track('seeAllTransactions');
    // Let the press feedback render before the long list.
    requestAnimationFrame(() => navigation.navigate('FoodStack', { screen: 'FoodTransactions' }));
  }

  return (
    <>
      <View style={{ marginHorizontal: -margin }}>
        {latest.map((item, index) => (
          <FoodTransactionItemWithIcon
            key={keys[index]}
            item={item}
            onPress={() => showDetail(item)}
          />
        ))}
      </View>
      <Button
        testID="tivra-purchase-see-all-transactions-cta"
        variant="interactiveSecondaryMedium"
        label={i18n.t('home.foodTransaction.seeAllTransactionsButton')}
        onPress={seeAll}
      />
      {detail}
    </>
  );
}
