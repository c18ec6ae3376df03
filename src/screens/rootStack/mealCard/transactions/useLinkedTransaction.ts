import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { useFoodTransactions } from '../data/useFoodTransactions';
import type { FoodStackParams } from '../foodStack';
import { buildTransactionItem, type TransactionItem } from './transactionItem';

type Refetch = ReturnType<typeof useFoodTransactions>['refetch'];

/** Opens the transaction from a deep link, once. Refetches, as it may be newer than the cache. */
export function useLinkedTransaction(refetch: Refetch, show: (item: TransactionItem) => void) {
  const { params } = useRoute<RouteProp<FoodStackParams, 'FoodTransactions'>>();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const id = params?.id;

  const openLinkedTransaction = useEffectEvent(async () => {
    // Keeps the id after a failure, so that the next visit retries.
    const response = await refetch().catch(() => undefined);
    if (!response?.data || !navigation.isFocused()) return;
    const linked = response.data.foodTransactions?.items.find(
      (transaction) => String(transaction.id) === String(id),
    );
    if (linked) show(buildTransactionItem(linked));
    navigation.setParams({ id: undefined } as never);
  });
  useEffect(() => {
    if (isFocused && id) void openLinkedTransaction();
  }, [isFocused, id]);
}
