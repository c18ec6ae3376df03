import { Text, View } from 'react-native';

import { useOIDAuthorize } from '@/core/session/useOIDAuthorize';

export function AppNavigator() {
  const { tryToAuthorize } = useOIDAuthorize();
  return (
    <View>
      <Text testID="tivra-sign-in" onPress={() => void tryToAuthorize({})}>
        Tivra
      </Text>
    </View>
  );
}
