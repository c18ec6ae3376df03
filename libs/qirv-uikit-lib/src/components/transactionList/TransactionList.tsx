import { useContext, type Ref } from 'react';
import { SectionList, type SectionListProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Text, useScreenSpacing, View } from '../primitives';
import type { TransactionWithIcon } from './transaction';
import { TransactionItem } from './TransactionItem';
import { TransactionItemWithIcon } from './TransactionItemWithIcon';

interface SectionDate {
  transactionDate: string;
}

type ListProps = SectionListProps<TransactionWithIcon, SectionDate>;

export interface TransactionListProps extends Omit<ListProps, 'renderItem'> {
  ref?: Ref<SectionList<TransactionWithIcon, SectionDate>>;
  /** Pressable rows with an icon and a date, and sticky section headers. */
  isTransactionListWithIcon?: boolean;
  onPressItem?: (item: TransactionWithIcon) => void;
}

/** Transactions grouped by date. */
export function TransactionList({
  isTransactionListWithIcon: withIcon = false,
  onPressItem,
  ...rest
}: TransactionListProps) {
  const insets = useContext(SafeAreaInsetsContext);

  const renderItem: ListProps['renderItem'] = ({ item }) =>
    withIcon ? (
      <TransactionItemWithIcon
        item={item}
        applyScreenMargin
        onPress={onPressItem && (() => onPressItem(item))}
      />
    ) : (
      <TransactionItem item={item} />
    );

  return (
    <View
      flex={1}
      backgroundColor={withIcon ? 'white' : undefined}
      style={!withIcon && { paddingTop: insets?.top }}
    >
      <SectionList
        keyExtractor={(item, index) => `${item.label}${index}`}
        renderItem={renderItem}
        renderSectionHeader={({ section }) => (
          <DateHeader date={section.transactionDate} withIcon={withIcon} />
        )}
        renderSectionFooter={() => <View paddingTop={withIcon ? 'spacing400' : 'spacing250'} />}
        ItemSeparatorComponent={withIcon ? undefined : Separator}
        stickySectionHeadersEnabled={withIcon}
        {...rest}
      />
    </View>
  );
}

function DateHeader({ date, withIcon }: { date: string; withIcon: boolean }) {
  return (
    <View
      justifyContent="center"
      paddingVertical="spacing75"
      marginBottom={withIcon ? 'spacing100' : undefined}
      backgroundColor="grey100"
    >
      <Text role="heading" variant="bodyM1" color="grey700" marginLeft="spacing300">
        {date}
      </Text>
    </View>
  );
}

function Separator() {
  const { margin } = useScreenSpacing();
  return <View borderTopWidth={1} borderColor="grey300" style={{ marginHorizontal: margin }} />;
}
