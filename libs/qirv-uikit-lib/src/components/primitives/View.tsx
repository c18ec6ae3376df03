import { createBox } from '@shopify/restyle';
import type { ComponentProps } from 'react';

import type { KitTheme } from '../../theme';

export const View = createBox<KitTheme>();

export type ViewProps = ComponentProps<typeof View>;
