import { Pressable } from 'react-native';

import type { Recipient } from '@/data/distributions';
import { formatMoney } from '@/shared/format';
import { Icon, pencilIcon, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

interface RecipientInformationProps {
  recipient: Recipient;
  onPress: () => void;
}

/** A recipient and their amount. Press to edit. */
export function RecipientInformation({ recipient, onPress }: RecipientInformationProps) {
  const { colors } = useTheme();
  const { firstName, lastName, mail, sharedAmount } = recipient;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => ({ opacity: pressed ? 0.7 : 1 })}
    >
      <View
        flexDirection="row"
        alignItems="center"
        gap="spacing150"
        padding="spacing200"
        borderWidth={1}
        borderColor="grey200"
        borderRadius="radii100"
      >
        <View flex={1}>
          <Text variant="bodyM1">
            {firstName} {lastName} - {formatMoney(sharedAmount)}
          </Text>
          <Text variant="bodyS1" color="grey700">
            {mail}
          </Text>
        </View>
        <Icon svg={pencilIcon} size={24} color={colors.grey500} />
      </View>
    </Pressable>
  );
}
