import type { ViewStyle } from 'react-native';

import { useTheme, type Theme } from '../../../theme';
import { useTransition } from '../../motion/useTransition';

export type RadioVariant = Exclude<keyof Theme['radioVariants'], 'defaults'>;

export function useStyle(
  variant: RadioVariant,
  isOn: boolean,
  isDisabled: boolean,
  isError: unknown,
  isPressed: boolean,
) {
  const { colors } = useTheme();
  const halo = isError
    ? colors.boxShadowControlErrorPressed
    : colors.boxShadowControlInteractivePressed;
  const ring: ViewStyle = {
    borderRadius: 12,
    boxShadow: isPressed && !isDisabled ? `0 0 0 3px ${halo}` : undefined,
  };
  const dotColor = isDisabled ? colors.neutralOutlineBalanced : colors.interactiveOutlineBalanced;
  return {
    currentVariant: radioVariant(variant, isOn, isDisabled, isError),
    shadowContainerProps: { style: ring },
    contentProps: {
      style: [
        useTransition(200, 'opacity', 'transform'),
        {
          width: 12,
          height: 12,
          borderRadius: 6,
          backgroundColor: isError && !isDisabled ? colors.errorOutlineBalanced : dotColor,
          opacity: isOn ? 1 : 0,
          transform: [{ scale: isOn ? 1 : 0.5 }],
        },
      ],
    },
  };
}

function radioVariant(
  variant: RadioVariant,
  isOn: boolean,
  isDisabled: boolean,
  isError: unknown,
): RadioVariant {
  if (isDisabled) return 'disabled';
  if (isError) return 'error';
  return isOn ? 'on' : variant;
}
