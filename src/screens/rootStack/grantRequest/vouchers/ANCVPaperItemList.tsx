import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, type ViewInstance } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { useLocalization } from '@/core/localization';
import { focusElement } from '@/platform/screenFocus';
import { Icon, minusIcon, plusIcon, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

interface ANCVPaperItemListProps {
  /** The face value, in euros. */
  paperAmount: number;
  amountChoosen: number;
  onMinusClicked: () => void;
  onPlusClicked: () => void;
  onValueClicked: () => void;
  isMinusDisabled: boolean;
  /** Whether the keypad is editing this count. */
  withCursor: boolean;
}

/** Stepper for the number of vouchers of one face value. */
export function ANCVPaperItemList({
  paperAmount,
  amountChoosen,
  onMinusClicked,
  onPlusClicked,
  onValueClicked,
  isMinusDisabled,
  withCursor,
}: ANCVPaperItemListProps) {
  const { i18n } = useLocalization();
  const name = i18n.t('mySubventionAncvRequestPaperScreen.itemList', { value: paperAmount });
  const countButton = useRef<ViewInstance>(null);
  // Return the focus when the keypad closes.
  useEffect(() => {
    if (!withCursor) return undefined;
    const { current } = countButton;
    return () => focusElement(current);
  }, [withCursor]);

  return (
    <View flexDirection="row" alignItems="center" gap="100" paddingVertical="spacing200">
      <Text flex={1} variant="headingS" weight="medium" numberOfLines={2}>
        {name}
      </Text>
      <CountButton
        svg={minusIcon}
        label={`${name} −`}
        isDisabled={isMinusDisabled}
        onPress={onMinusClicked}
      />
      <Pressable
        ref={countButton}
        role="button"
        aria-label={`${name} ${amountChoosen}`}
        onPress={onValueClicked}
        style={styles.count}
      >
        <View>
          <Text variant="headingM" weight="medium" style={styles.digits}>
            {amountChoosen}
          </Text>
          {withCursor && <Cursor />}
        </View>
      </Pressable>
      <CountButton
        svg={plusIcon}
        label={`${name} +`}
        testID="itemlist-plus-button"
        onPress={onPlusClicked}
      />
    </View>
  );
}

interface CountButtonProps {
  svg: string;
  label: string;
  isDisabled?: boolean;
  testID?: string;
  onPress: () => void;
}

function CountButton({ svg, label, isDisabled = false, testID, onPress }: CountButtonProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={isDisabled}
      testID={testID}
      onPress={onPress}
      style={[styles.button, { borderColor: isDisabled ? colors.grey300 : colors.grey500 }]}
    >
      <Icon svg={svg} size={36} color={isDisabled ? colors.grey300 : colors.grey800} />
    </Pressable>
  );
}

function Cursor() {
  const { colors } = useTheme();
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(withRepeat(withTiming(1, { duration: 500 }), -1, true));
  }, [opacity]);
  const blink = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={[styles.cursor, { backgroundColor: colors.grey800 }, blink]} />;
}

const styles = StyleSheet.create({
  button: { borderWidth: 1, borderRadius: 20 },
  count: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  digits: { fontVariant: ['tabular-nums'] },
  cursor: { position: 'absolute', top: 0, bottom: 0, right: -2, width: 1 },
});
