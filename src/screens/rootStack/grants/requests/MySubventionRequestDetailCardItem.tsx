import { Pressable } from 'react-native';
import { Icon, Text } from '@qirv-uikit';
import { CaretRight, useTheme } from '@tivra-uikit';

import { SubventionDetailInformation } from '../parts/SubventionDetailInformation';

/** Link from a request to a related document or page. */
export function MySubventionRequestDetailCardItem({
  name,
  onPress,
}: {
  name: string;
  onPress: () => void;
}) {
  const { colors } = useTheme();
  return (
    <Pressable role="button" onPress={onPress}>
      <SubventionDetailInformation
        flexDirection="row"
        alignItems="center"
        gap="spacing100"
        padding="spacing200"
      >
        <Text flex={1} variant="bodyS1">
          {name}
        </Text>
        <Icon svg={CaretRight} size={20} color={colors.grey700} />
      </SubventionDetailInformation>
    </Pressable>
  );
}
