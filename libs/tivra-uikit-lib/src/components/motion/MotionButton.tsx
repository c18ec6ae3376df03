import { useContext } from 'react';
import { StyleSheet } from 'react-native';

import { ControlLabelsContext } from '../../ControlLabelsContext';
import { testIdPrefix } from '../../testIdPrefix';
import { ControlPressable } from '../fields/ControlPressable';
import { Icon } from '../primitives/Icon';

interface MotionButtonProps {
  isPaused: boolean;
  onPress: () => void;
}

/** Pauses and resumes auto-play. Legible on any image. */
export function MotionButton({ isPaused, onPress }: MotionButtonProps) {
  const { pause, resume } = useContext(ControlLabelsContext);
  return (
    <ControlPressable
      testID={`${testIdPrefix}motion-button`}
      role="button"
      aria-label={isPaused ? resume : pause}
      hitSlop={8}
      onPress={onPress}
      style={styles.disc}
    >
      <Icon svg={isPaused ? playIcon : pauseIcon} size={16} color="white" />
    </ControlPressable>
  );
}

const svg = (path: string) =>
  `<svg viewBox="0 0 16 16" xmlns="http://www.w3.org/2000/svg"><path fill="currentColor" d="${path}"/></svg>`;
const pauseIcon = svg('M4 3h3v10H4zM9 3h3v10H9z');
const playIcon = svg('M5 2.500 13 8l-8 5.500z');

const styles = StyleSheet.create({
  disc: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(26, 27, 29, 0.7)',
  },
});
