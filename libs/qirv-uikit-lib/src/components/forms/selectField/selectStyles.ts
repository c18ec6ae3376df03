import type { ViewStyle } from 'react-native';

import type { KitTheme } from '../../../theme';
import { corners } from '../corners';

export type SelectVariant = 'bordered' | 'calculator' | 'without';

interface SelectState {
  isDisabled: boolean;
  /** Another field is attached below. */
  isMerged: boolean;
  fontScale: number;
}

interface SelectBoxes {
  box: ViewStyle;
  /** The pressable inside the box. */
  row: ViewStyle;
}

export function getSelectStyles(
  variant: SelectVariant,
  { isDisabled, isMerged, fontScale }: SelectState,
  { borders, colors, radii, spacing }: KitTheme,
): SelectBoxes {
  const frame: ViewStyle = {
    ...corners(radii.radii100, isMerged ? 'bottom' : undefined),
    borderWidth: borders.borderRegular,
    backgroundColor: isDisabled ? colors.grey100 : colors.white,
  };
  const compactRow: ViewStyle = {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  };

  switch (variant) {
    case 'bordered':
      return {
        box: { ...frame, borderColor: colors.grey300 },
        row: {
          height: 48 * fontScale,
          flexDirection: 'row',
          alignItems: 'flex-end',
          justifyContent: 'space-between',
          // Its text lines up with that of a text field below.
          paddingHorizontal: spacing.spacing200 - borders.borderRegular,
        },
      };
    case 'calculator':
      return {
        box: {
          ...frame,
          minHeight: 32,
          justifyContent: 'center',
          borderColor: colors.defaultBorderCard,
        },
        row: compactRow,
      };
    case 'without':
      return {
        box: { backgroundColor: colors.white },
        row: {
          ...compactRow,
          minHeight: 52,
          paddingVertical: spacing.spacing200,
          paddingRight: spacing.spacing50,
        },
      };
  }
}
