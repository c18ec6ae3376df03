import { createText } from '@shopify/restyle';
import type { ComponentProps } from 'react';

import type { Theme } from '../../theme';
import { BaseText } from './BaseText';

export const Text = createText<Theme>(BaseText);

export type TextProps = ComponentProps<typeof Text>;
