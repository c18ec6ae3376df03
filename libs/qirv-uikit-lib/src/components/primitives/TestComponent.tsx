import { ActivityIndicator, Text, View } from 'react-native';

import { useTheme } from '../../theme';

export function TestComponent() {
  const { colors } = useTheme();
  return (
    <View>
      <Text style={{ backgroundColor: colors.brandpurple }}>Hello from the kit</Text>
      <ActivityIndicator aria-hidden />
    </View>
  );
}
