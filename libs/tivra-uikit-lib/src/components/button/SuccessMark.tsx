import { StyleSheet } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';

import type { ColorName } from '../../theme';
import { Icon } from '../primitives/Icon';

const tick = `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg">
<path d="M5 12.5L10 17.5L19 7.5" stroke="currentColor" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;

export function SuccessMark({ color }: { color: ColorName }) {
  return (
    <Animated.View entering={ZoomIn.duration(250)} style={styles.mark}>
      <Icon svg={tick} color={color} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  mark: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
