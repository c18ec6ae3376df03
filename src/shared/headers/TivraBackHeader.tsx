import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { arrowLeftIcon, Icon } from '@qirv-uikit';
import { ControlLabelsContext, useTheme } from '@tivra-uikit';

export interface TivraBackHeaderProps {
  /** Takes no room in the row, so that the title stays centred. */
  positionAbsolute?: boolean;
  /** Runs before the navigation goes back. */
  goBackCallback?: () => void;
}

export function TivraBackHeader({ positionAbsolute, goBackCallback }: TivraBackHeaderProps) {
  const { colors } = useTheme();
  const { back } = useContext(ControlLabelsContext);
  const navigation = useNavigation();

  function goBack() {
    goBackCallback?.();
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.navigate('HomeConnected');
  }

  return (
    <TouchableOpacity
      testID="zelvo-component-back-header-touchable"
      accessibilityRole="button"
      aria-label={back}
      hitSlop={10}
      onPress={goBack}
      style={[styles.arrow, positionAbsolute && styles.absolute]}
    >
      <Icon svg={arrowLeftIcon} size={24} color={colors.neutralForegroundBase} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  arrow: { zIndex: 100, paddingHorizontal: 16 },
  absolute: { position: 'absolute', left: 0 },
});
