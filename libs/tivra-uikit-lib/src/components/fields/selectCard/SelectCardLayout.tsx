import { View } from '../../primitives/View';
import { ORIENTATION_CARD } from './cardKinds';
import type { SelectCardProps } from './SelectCard';

type Props = Pick<
  SelectCardProps,
  'IllustrationComponent' | 'ControlComponent' | 'HighlightComponent' | 'children'
> & { orientation: ORIENTATION_CARD };

export function SelectCardLayout({
  orientation,
  IllustrationComponent,
  ControlComponent,
  HighlightComponent,
  children,
}: Props) {
  if (orientation === ORIENTATION_CARD.LANDSCAPE) {
    return (
      <View
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        gap="200"
        paddingHorizontal="100"
      >
        {IllustrationComponent}
        {children}
        {HighlightComponent}
        {ControlComponent}
      </View>
    );
  }
  return (
    <View gap="200">
      {IllustrationComponent || ControlComponent ? (
        <View
          flexDirection="row"
          alignItems="flex-start"
          justifyContent="space-between"
          marginBottom="200"
        >
          {IllustrationComponent}
          {ControlComponent}
        </View>
      ) : null}
      {children}
      {HighlightComponent}
    </View>
  );
}
