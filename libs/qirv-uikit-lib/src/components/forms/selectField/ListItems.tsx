import { useContext } from 'react';
import { FlatList, Pressable, StyleSheet, View, type ListRenderItem } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ControlLabelsContext } from '@tivra-uikit/ControlLabelsContext';

import { crossIcon } from '../../../icons';
import { useTheme } from '../../../theme';
import { Icon } from '../../icon';
import { BottomModal, type BottomModalProps } from '../../sheet';

export interface ListItemsProps<Item> extends BottomModalProps {
  items: readonly Item[];
  renderItem: ListRenderItem<Item>;
}

/** The choices of a select field, over the whole screen. */
export function ListItems<Item>({
  items,
  renderItem,
  onRequestClose,
  ...rest
}: ListItemsProps<Item>) {
  const { colors, spacing } = useTheme();
  const insets = useSafeAreaInsets();
  const { close } = useContext(ControlLabelsContext);
  const line = { backgroundColor: colors.grey200, marginHorizontal: spacing.spacing200 };
  return (
    <BottomModal
      onRequestClose={onRequestClose}
      contentContainerStyle={[styles.fullHeight, { paddingTop: insets.top }]}
      {...rest}
    >
      <Pressable
        role="button"
        aria-label={close}
        onPress={onRequestClose}
        style={[styles.header, { borderBottomColor: colors.grey200 }]}
      >
        <Icon
          svg={crossIcon}
          color={colors.grey500}
          marginRight="spacing150"
          marginTop="spacing200"
        />
      </Pressable>
      <FlatList
        role="radiogroup"
        data={items}
        renderItem={renderItem}
        keyExtractor={(_item, index) => String(index)}
        ItemSeparatorComponent={() => <View style={[styles.line, line]} />}
        contentContainerStyle={{ paddingBottom: insets.bottom }}
      />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  fullHeight: {
    flex: 1,
    justifyContent: 'flex-start',
    paddingHorizontal: 0,
    paddingBottom: 0,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
  },
  header: { height: 56, alignItems: 'flex-end', borderBottomWidth: 1 },
  line: { height: 1 },
});
