import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

export interface SwipeableItemListActionProps extends Omit<PressableProps, 'onPress' | 'style'> {
  callback: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function SwipeableItemListAction({
  callback,
  style,
  ...rest
}: SwipeableItemListActionProps) {
  return <Pressable role="button" onPress={callback} style={[styles.centred, style]} {...rest} />;
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
});
