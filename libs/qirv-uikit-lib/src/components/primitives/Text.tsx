import { createText } from '@shopify/restyle';
import type { ComponentProps } from 'react';

import type { KitTheme } from '../../theme';

export const Text = createText<KitTheme>();

export type TextProps = ComponentProps<typeof Text>;
