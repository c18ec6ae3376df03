import { createBox } from '@shopify/restyle';
import type { ComponentProps } from 'react';
import type { PressableProps } from 'react-native';

import type { Theme } from '../../theme';
import { ControlPressable } from './ControlPressable';

/** The pressable row under check boxes, radios and toggles. */
export const BaseControl = createBox<Theme, PressableProps>(ControlPressable);

export type BaseControlProps = ComponentProps<typeof BaseControl>;
