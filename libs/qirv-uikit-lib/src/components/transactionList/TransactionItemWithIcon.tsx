import { memo, useContext } from 'react';

import { ControlLabelsContext } from '@tivra-uikit/ControlLabelsContext';
import { useRowWrap } from '@tivra-uikit/utils/largerText';

import { useTheme } from '../../theme';
import { Text, useScreenSpacing, View } from '../primitives';
import { amountColor, isDeclined, type TransactionWithIcon } from './transaction';
import { TransactionRow } from './TransactionRow';

export interface TransactionItemWithIconProps {
  item: TransactionWithIcon;
  applyScreenMargin?: boolean;
  onPress?: () => void;
}

export const TransactionItemWithIcon = memo(function TransactionItemWithIcon({
  item,
  applyScreenMargin = false,
  onPress,
}: TransactionItemWithIconProps) {
  const rowWrap = useRowWrap();
  const { spacing } = useTheme();
  const { margin } = useScreenSpacing();
  const { refused } = useContext(ControlLabelsContext);
  return (
    <TransactionRow onPress={onPress}>
      <View
        flexDirection="row"
        flexWrap={rowWrap}
        alignItems="center"
        justifyContent="space-between"
        marginVertical="spacing150"
        style={{ paddingHorizontal: applyScreenMargin ? margin : 0 }}
      >
        <View flexDirection="row" flexShrink={1}>
          <View width={spacing.spacing500} justifyContent="center">
            {item.icon}
          </View>
          <View marginLeft="spacing200" flexShrink={1}>
            <Text variant="bodyM1" color={isDeclined(item) ? 'grey600' : 'grey800'}>
              {item.label}
            </Text>
            <Text variant="bodyS1" color="grey600">
              {item.date}
            </Text>
          </View>
        </View>
        {!!item.transactionAmount && (
          <Text
            variant="headingM"
            weight="semi-bold"
            aria-label={isDeclined(item) ? `${item.transactionAmount}, ${refused}` : undefined}
            color={amountColor(item)}
            paddingLeft="spacing200"
            flexShrink={0}
            fontVariant={['tabular-nums']}
            style={{ marginLeft: 'auto' }}
            textDecorationLine={isDeclined(item) ? 'line-through' : 'none'}
          >
            {item.transactionAmount}
          </Text>
        )}
      </View>
    </TransactionRow>
  );
});
