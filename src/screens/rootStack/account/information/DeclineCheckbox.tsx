import { Pressable, StyleSheet } from 'react-native';

import { useLocalization } from '@/core/localization';
import { SimpleCheckbox, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

interface DeclineCheckboxProps {
  isTicked: boolean;
  onPress: () => void;
}

/** Lets the user decline to answer. */
export function DeclineCheckbox({ isTicked, onPress }: DeclineCheckboxProps) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const label = i18n.t('personalInformationFormScreen.checkBox');
  const description = i18n.t('personalInformationFormScreen.checkBoxDescription');
  return (
    <View
      flexDirection="row"
      alignItems="center"
      gap="spacing100"
      padding="spacing150"
      backgroundColor="grey100"
      borderRadius="radii100"
    >
      <SimpleCheckbox
        aria-label={`${label}. ${description}`}
        value={isTicked}
        handleOnPress={onPress}
        fillColor={colors.red500}
        checkboxBorderColor={colors.red900}
        tickColor={colors.white}
      />
      <Pressable aria-hidden tabIndex={-1} style={styles.texts} onPress={onPress}>
        <Text variant="bodyM2">{label}</Text>
        <Text variant="bodyS2" color="grey600">
          {description}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1 } });
