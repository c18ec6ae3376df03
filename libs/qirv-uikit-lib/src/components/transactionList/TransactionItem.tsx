import { memo } from 'react';

import { rowWrap } from '@tivra-uikit/utils/largerText';

import { useTheme } from '../../theme';
import { getFontFamily, Text, View } from '../primitives';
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
  const { fontFamily } = useTheme();
  return (
    <TransactionRow onPress={onPress}>
      <View
        flexDirection="row"
        flexWrap={rowWrap()}
        alignItems="center"
        justifyContent="space-between"
        padding="spacing250"
      >
        <Text
          variant="bodyM1"
          color="grey800"
          marginLeft="spacing50"
          flexShrink={1}
          {...getFontFamily(fontFamily.roboto, 'medium')}
        >
          {item.label}
        </Text>
        {!!item.transactionAmount && (
          <Text
            variant="headingS"
            color={plainAmountColor(item)}
            paddingLeft="spacing200"
            flexShrink={0}
            fontVariant={['tabular-nums']}
            style={{ marginLeft: 'auto' }}
            {...getFontFamily(fontFamily.sourceSerifPro, 'bold')}
          >
            {item.transactionAmount}
          </Text>
        )}
      </View>
    </TransactionRow>
  );
});
