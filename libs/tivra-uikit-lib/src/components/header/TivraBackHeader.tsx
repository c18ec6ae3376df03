import { StackActions, useNavigation } from '@react-navigation/native';
import { useContext } from 'react';

import { ControlLabelsContext } from '../../ControlLabelsContext';
import { CaretLeft } from '../../icons';
import { testIdPrefix } from '../../testIdPrefix';
import { useTheme } from '../../theme';
import { ControlPressable } from '../fields/ControlPressable';
import { Icon } from '../primitives';

export interface TivraBackHeaderProps {
  /** Replaces the arrow. */
  svg?: string;
  color?: string;
  /** Called instead of navigating back. */
  goBackCallback?: () => void;
}

export function TivraBackHeader({ svg = CaretLeft, color, goBackCallback }: TivraBackHeaderProps) {
  const { spacing, opacity } = useTheme();
  const { back } = useContext(ControlLabelsContext);
  const navigation = useNavigation();

  function goBack() {
    if (goBackCallback) return goBackCallback();
    if (navigation.canGoBack()) return navigation.goBack();
    navigation.dispatch(StackActions.popToTop());
  }

  return (
    <ControlPressable
      testID={`${testIdPrefix}back-header-touchable`}
      role="button"
      aria-label={back}
      hitSlop={4}
      onPress={goBack}
      style={({ pressed }) => ({
        flexDirection: 'row',
        justifyContent: 'center',
        paddingLeft: spacing['200'],
        paddingVertical: spacing['150'],
        // Extend the touch target beyond the row's height.
        marginVertical: -spacing['150'],
        opacity: pressed ? opacity.medium : 1,
      })}
    >
      <Icon svg={svg} size={24} color={color} />
    </ControlPressable>
  );
}
