import { useContext } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';

import { controlKeys } from '@tivra-uikit/components/fields/controlKeys';
import { useFontScale } from '@tivra-uikit/utils/largerText';

import { checkIcon } from '../../../icons';
import { testId } from '../../../testId';
import { useTheme } from '../../../theme';
import { Icon } from '../../icon';
import { Text, View, type ViewProps } from '../../primitives';
import { isSameItem } from './isSameItem';
import { SelectFieldContext } from './SelectFieldContext';

export interface SelectFieldItemProps extends ViewProps {
  /** The value to store in the form. */
  item: unknown;
  itemLabel: string;
}

const checkEntrance = {
  animationName: { from: { transform: [{ rotate: '-22deg' }, { scale: 1.2 }] } },
  animationDuration: 200,
} as const;

/** Scales with the text size. */
export const useItemHeight = () => 48 * useFontScale();

/** One row of a select field's list. */
export function SelectFieldItem({ item, itemLabel, ...rest }: SelectFieldItemProps) {
  const { colors, fontSize, lineHeight } = useTheme();
  const { currentItem, disable, setItemLabel, setCurrentItem, onItemPress } =
    useContext(SelectFieldContext);
  const prefersReducedMotion = useReducedMotion();
  const height = useItemHeight();
  const isSelected = isSameItem(currentItem, item);

  const isPressed = useSharedValue(false);
  const { grey200, white } = colors;
  const background = useAnimatedStyle(() => ({
    backgroundColor: withSpring(isPressed.get() ? grey200 : white),
  }));

  function press() {
    setItemLabel(itemLabel);
    setCurrentItem(item);
    onItemPress();
  }

  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      disabled={disable}
      onPress={press}
      onPressIn={() => isPressed.set(true)}
      onPressOut={() => isPressed.set(false)}
      {...controlKeys}
      testID={testId('select-field-item-touchable')}
    >
      <Animated.View style={background}>
        <View
          testID={testId('select-field-item')}
          height={height}
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          {...rest}
        >
          <Text
            numberOfLines={1}
            marginHorizontal="spacing200"
            color="grey800"
            fontSize={fontSize.fontSize100}
            lineHeight={lineHeight.lineHeight65}
            paddingVertical="spacing25"
            weight={isSelected ? 'bold' : 'regular'}
            style={styles.label}
          >
            {itemLabel}
          </Text>
          {isSelected && (
            <Animated.View style={prefersReducedMotion ? undefined : checkEntrance}>
              <Icon svg={checkIcon} color="#22D5A3" marginRight="spacing200" />
            </Animated.View>
          )}
        </View>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  label: { flexShrink: 1 },
});
