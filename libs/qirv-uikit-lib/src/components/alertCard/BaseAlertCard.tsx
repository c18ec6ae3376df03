import {
  boxRestyleFunctions,
  createRestyleComponent,
  createVariant,
  type VariantProps,
} from '@shopify/restyle';

import { testId } from '../../testId';
import type { KitTheme } from '../../theme';
import type { ViewProps } from '../primitives';

export type BaseAlertCardProps = ViewProps & VariantProps<KitTheme, 'alertCardVariants'>;

const AlertBox = createRestyleComponent<BaseAlertCardProps, KitTheme>([
  ...boxRestyleFunctions,
  createVariant({
    themeKey: 'alertCardVariants',
    defaults: { borderRadius: 'radii100', paddingVertical: 'spacing150' },
  }),
]);

/** A tinted box for a short message inside a screen's flow. */
export function BaseAlertCard(props: BaseAlertCardProps) {
  return <AlertBox variant="resume" testID={testId('alert-card')} {...props} />;
}
