import { Text, useScreenSpacing } from '@qirv-uikit';
import { FlashList } from '@shopify/flash-list';
import { useTheme } from '@tivra-uikit';
import { useState } from 'react';
import { View } from 'react-native';

import { disclaimer } from './disclaimer';
import { readNotices } from './readNotices';
import { SimpleLoadingScreen } from './SimpleLoadingScreen';

const EMPTY_LINE = 16;

/** The notices of the software that the app is built with, line by line. */
export function SoftwareLicensesScreen() {
  const { colors } = useTheme();
  const { margin } = useScreenSpacing();
  const [lines] = useState(() => readNotices(disclaimer));
  if (lines.length === 0) return <SimpleLoadingScreen />;

  return (
    <View style={{ flex: 1, backgroundColor: colors.neutralBackgroundBase }}>
      <FlashList
        data={lines}
        keyExtractor={(_line, index) => String(index)}
        renderItem={({ item }) => (
          <Text variant="bodyS1" minHeight={EMPTY_LINE}>
            {item}
          </Text>
        )}
        contentContainerStyle={{ paddingHorizontal: margin, paddingVertical: margin }}
      />
    </View>
  );
}
