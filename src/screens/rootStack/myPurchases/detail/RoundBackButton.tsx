import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ControlLabelsContext, useTheme } from '@tivra-uikit';
import { chevronLeftIcon, Icon } from '@qirv-uikit';

/** Can be seen on a picture and on white. */
export function RoundBackButton() {
  const navigation = useNavigation();
  const { back } = useContext(ControlLabelsContext);
  const { colors, spacing } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <Pressable
      testID="tivra-purchases-tab-detail-go-back"
      role="button"
      aria-label={back}
      hitSlop={8}
      onPress={navigation.goBack}
      style={[
        styles.button,
        {
          top: top + spacing.spacing100,
          left: spacing.spacing100,
          borderColor: colors.grey500,
        },
      ]}
    >
      <Icon svg={chevronLeftIcon} size={24} color={colors.white} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 4,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
