import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';

import { PageFrame, usePageEnd } from '@/shared/page';
import { Text, useScreenSpacing } from '@qirv-uikit';

import { disclaimer } from './disclaimer';
import { readNotices } from './readNotices';
import { SimpleLoadingScreen } from './SimpleLoadingScreen';

const EMPTY_LINE = 16;

/** Third-party licence notices, one list item per line. */
export function SoftwareLicensesScreen() {
  const { margin } = useScreenSpacing();
  const paddingBottom = usePageEnd();
  const [lines] = useState(() => readNotices(disclaimer));
  if (lines.length === 0) return <SimpleLoadingScreen />;

  return (
    <PageFrame isOpenEnded>
      <FlashList
        data={lines}
        keyExtractor={(_line, index) => String(index)}
        renderItem={({ item }) => (
          <Text variant="bodyS1" minHeight={EMPTY_LINE}>
            {item}
          </Text>
        )}
        contentContainerStyle={{ padding: margin, paddingBottom }}
      />
    </PageFrame>
  );
}
