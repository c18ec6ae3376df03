import { testIdPrefix } from '../../../testIdPrefix';
import { Text } from '../../primitives/Text';
import { View, type ViewProps } from '../../primitives/View';

export interface SelectCardHighlightProps extends ViewProps {
  highlight?: string;
}

/** The option's key figure, aligned to the right and followed by the children. */
export function SelectCardHighlight({ highlight, children, ...rest }: SelectCardHighlightProps) {
  if (!highlight) return null;
  return (
    <View flexDirection="row" alignItems="center" justifyContent="flex-end" gap="200" {...rest}>
      <Text
        testID={`${testIdPrefix}selectCardHighlight-text`}
        variant="bodyPlumpMd"
        textAlign="right"
        numberOfLines={2}
        ellipsizeMode="tail"
        flexShrink={1}
      >
        {highlight}
      </Text>
      {children}
    </View>
  );
}
