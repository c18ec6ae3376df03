import { Button } from '@tivra-uikit';
import { StyleSheet, View } from 'react-native';

import { useOIDAuthorize } from '@/core/session';

export function AuthenticationScreen() {
  const { tryToAuthorize, loading } = useOIDAuthorize();
  return (
    <View style={styles.screen}>
      <Button
        testID="tivra-sign-in"
        label="Tivra"
        isLoading={loading}
        onPress={() => void tryToAuthorize({})}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, justifyContent: 'center', padding: 24 } });
