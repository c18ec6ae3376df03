/*
 * Draws one cost line, with the title and justification on the left and the amount at the right
 * edge, and leaves out texts that are missing or empty.
 */
import { Text, View } from '@qirv-uikit';
import { useRowWrap } from '@tivra-uikit';

export interface SubventionRequestSummaryItemProps {
  title?: string;
  justification?: string;
  amount?: string;
}

/** One line in the cost summary of a request. */
export function SubventionRequestSummaryItem({
  title,
  justification,
  amount,
}: SubventionRequestSummaryItemProps) {
  // `!!` turns an empty string into false, so no bare string lands outside a `Text`.
  return (
    <View flexDirection="row" flexWrap={useRowWrap()} columnGap="200" marginBottom="spacing200">
      <View flexShrink={1}>
        {!!title && <Text variant="bodyM1">{title}</Text>}
        {!!justification && (
          <Text variant="bodyM1" color="grey700" fontStyle="italic">
            {justification}
          </Text>
        )}
      </View>
      {!!amount && (
        <Text variant="bodyM1" weight="bold" style={{ marginLeft: 'auto' }}>
          {amount}
        </Text>
      )}
    </View>
  );
}
