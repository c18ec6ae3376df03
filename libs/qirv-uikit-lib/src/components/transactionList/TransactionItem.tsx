import { memo } from 'react';

import { useRowWrap } from '@tivra-uikit/utils/largerText';

import { Text, View } from '../primitives';
import { plainAmountColor, type Transaction } from './transaction';
import { TransactionRow } from './TransactionRow';

export interface TransactionItemProps {
  item: Transaction;
  onPress?: () => void;
}

export const TransactionItem = memo(function TransactionItem({
  item,
  onPress,
}: TransactionItemProps) {
  const rowWrap = useRowWrap();
  return (
    <TransactionRow onPress={onPress}>
      <View
        flexDirection="row"
        flexWrap={rowWrap}
        alignItems="center"
        justifyContent="space-between"
        padding="spacing250"
      >
        <Text
          variant="bodyM1"
          weight="medium"
          color="grey800"
          marginLeft="spacing50"
          flexShrink={1}
        >
          {item.label}
        </Text>
        {!!item.transactionAmount && (
          <Text
            variant="headingS"
            weight="bold"
            color={plainAmountColor(item)}
            paddingLeft="spacing200"
            flexShrink={0}
            fontVariant={['tabular-nums']}
            style={{ marginLeft: 'auto' }}
          >
            {item.transactionAmount}
          </Text>
        )}
      </View>
    </TransactionRow>
  );
});
