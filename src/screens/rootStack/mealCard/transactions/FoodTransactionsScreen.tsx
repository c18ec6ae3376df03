import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { track } from '@/core/analytics';
import { QueryBoundary, usePullToRefresh } from '@/shared/page';
import { View } from '@tivra-uikit';

import { useFoodTransactions } from '../data/useFoodTransactions';
import { FoodTransactionList } from './FoodTransactionList';
import { buildTransactionsList } from './transactionsList';
import { useLinkedTransaction } from './useLinkedTransaction';
import { useTransactionDetail } from './useTransactionDetail';

/** All of the meal card's transactions, by month. */
export function FoodTransactionsScreen() {
  const transactions = useFoodTransactions();
  const { bottom } = useSafeAreaInsets();
  const refreshControl = usePullToRefresh(transactions.refetch);
  const { showDetail, detail } = useTransactionDetail();
  const isFocused = useIsFocused();
  useLinkedTransaction(transactions.refetch, showDetail);

  useEffect(() => {
    if (isFocused) void track('seeFoodTransactions');
  }, [isFocused]);

  return (
    <View flex={1} backgroundColor="neutralBackgroundBase">
      <QueryBoundary query={transactions}>
        {(items, isComplete) => (
          <FoodTransactionList
            transactions={buildTransactionsList(items)}
            isComplete={isComplete}
            onPressItem={showDetail}
            refreshControl={refreshControl}
            contentContainerStyle={{ paddingBottom: bottom + 32 }}
          />
        )}
      </QueryBoundary>
      {detail}
    </View>
  );
}
