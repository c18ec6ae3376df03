import { Pressable } from 'react-native';
import { Icon, Text, View } from '@qirv-uikit';

import { padlock } from './padlock';

interface MySubventionListItemProps {
  /** An SVG document, drawn 48 points wide. */
  icon: string;
  title: string;
  onPress: () => void;
}

/** A grant that the user isn't eligible for. */
export function MySubventionListItem({ icon, title, onPress }: MySubventionListItemProps) {
  return (
    <Pressable role="button" onPress={onPress}>
      <View
        flexDirection="row"
        minHeight={88}
        marginBottom="spacing200"
        borderWidth={1}
        borderColor="grey200"
        borderRadius="radii100"
        backgroundColor="white"
        overflow="hidden"
      >
        <View justifyContent="center" backgroundColor="grey200">
          <Icon svg={icon} size={48} marginHorizontal="spacing100" />
          <MySubventionListItemLockIcon />
        </View>
        <View
          flex={1}
          justifyContent="center"
          marginHorizontal="spacing200"
          marginVertical="spacing100"
        >
          <Text variant="bodyM1" numberOfLines={3}>
            {title}
          </Text>
        </View>
      </View>
    </Pressable>
  );
}

function MySubventionListItemLockIcon() {
  return (
    <View
      testID="tivra-my-subvention-list-item-lock-icon"
      position="absolute"
      bottom={0}
      right={0}
      width={18}
      height={18}
      alignItems="center"
      justifyContent="center"
      borderTopLeftRadius="radii100"
      backgroundColor="white"
    >
      <Icon svg={padlock} size={14} color="#666666" />
    </View>
  );
}
