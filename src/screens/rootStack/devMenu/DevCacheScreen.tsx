import { useReducer } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useGraphqlInfo } from '@/core/gateway';
import { copyText } from '@/platform/clipboard';
import { crashReporter } from '@/platform/crashReporter';
import { Button, getFontFamily, Text } from '@qirv-uikit';

import { stringifySafely } from './maskSecrets';

export function DevCacheScreen() {
  // Cache changes don't trigger a render, so a memoised value would be stale.
  'use no memo';
  const { client, clearCache } = useGraphqlInfo();
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const cache = stringifySafely(client?.cache.extract());

  const reset = async () => {
    await client?.clearStore();
    await clearCache();
    redraw();
  };

  return (
    <View style={styles.page}>
      <ScrollView>
        <Text style={[styles.heading, getFontFamily('Inter', 'bold')]}>Device Cache :</Text>
        <Text weight="bold">GraphQL</Text>
        <Text>{cache}</Text>
      </ScrollView>
      <View style={styles.buttons}>
        <Button label="Copy Cache" onPress={() => void copyText(cache)} />
        <Button label="Reset GraphQL cache" onPress={() => void reset()} />
        <Button label="Crash App" onPress={() => crashReporter.crash()} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, backgroundColor: '#FFFFFF' },
  heading: { fontSize: 16 },
  buttons: { gap: 16, paddingTop: 16, paddingBottom: 56 },
});
