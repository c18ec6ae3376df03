import { FlashList, type FlashListProps } from '@shopify/flash-list';

import { getRowKeys } from '@/shared/getRowKeys';
import { Text, View } from '@qirv-uikit';

import { FoodTransactionItemWithIcon } from './FoodTransactionItemWithIcon';
import { NoFoodTransactions } from './NoFoodTransactions';
import type { TransactionItem } from './transactionItem';

type Row = string | TransactionItem;

interface FoodTransactionListProps extends Pick<
  FlashListProps<Row>,
  'refreshControl' | 'contentContainerStyle'
> {
  transactions: readonly Row[];
  /** False if some could not be read: an empty list then doesn't mean that there are none. */
  isComplete: boolean;
  onPressItem: (item: TransactionItem) => void;
}

const isMonth = (row: Row | undefined) => typeof row === 'string';

/** List of transactions with sticky month headers. */
export function FoodTransactionList({
  transactions,
  isComplete,
  onPressItem,
  ...list
}: FoodTransactionListProps) {
  const keys = getRowKeys(transactions, (row) => (typeof row === 'string' ? row : row.id));
  return (
    <View testID="tivra-food-transaction-list" flex={1} paddingTop="spacing100">
      <FlashList
        testID="tivra-food-transaction-item-scrollview"
        data={transactions}
        stickyHeaderIndices={transactions.flatMap((row, index) => (isMonth(row) ? index : []))}
        getItemType={(row) => (isMonth(row) ? 'sectionHeader' : 'row')}
        keyExtractor={(_, index) => String(keys[index])}
        showsVerticalScrollIndicator={false}
        renderItem={({ item: row, index, target }) =>
          typeof row === 'string' ? (
            <Month name={row} isCopy={target === 'StickyHeader'} />
          ) : (
            <View
              paddingTop={isMonth(transactions[index - 1]) ? 'spacing100' : undefined}
              paddingBottom={isMonth(transactions[index + 1]) ? 'spacing100' : undefined}
            >
              <FoodTransactionItemWithIcon item={row} onPress={() => onPressItem(row)} />
            </View>
          )
        }
        ListEmptyComponent={isComplete ? EmptyList : undefined}
        {...list}
      />
    </View>
  );
}

const EmptyList = () => (
  <View padding="spacing200">
    <NoFoodTransactions />
  </View>
);

/** FlashList renders the sticky header as a copy, which is hidden from screen readers. */
const Month = ({ name, isCopy }: { name: string; isCopy: boolean }) => (
  <View
    aria-hidden={isCopy}
    paddingVertical="spacing75"
    backgroundColor="grey100"
    justifyContent="center"
  >
    <Text role="heading" variant="bodyM1" color="grey700" marginLeft="spacing200">
      {name}
    </Text>
  </View>
);
