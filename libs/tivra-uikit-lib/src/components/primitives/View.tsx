import { createBox } from '@shopify/restyle';
import type { ComponentProps } from 'react';

import type { Theme } from '../../theme';

export const View = createBox<Theme>();

export type ViewProps = ComponentProps<typeof View>;
