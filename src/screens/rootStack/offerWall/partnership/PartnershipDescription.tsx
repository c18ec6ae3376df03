import { useLocalization } from '@/core/localization';
import { Icon, Text, View } from '@tivra-uikit';

import { handshake, infinity, map, percentage } from './icons';

const items = [
  { svg: percentage, keyTitle: 'percentageTitle', keyDescription: 'percentageDescription' },
  { svg: infinity, keyTitle: 'infinityTitle', keyDescription: 'infinityDescription' },
  { svg: map, keyTitle: 'mapTitle', keyDescription: 'mapDescription' },
  { svg: handshake, keyTitle: 'fbTitle', keyDescription: 'fbDescription' },
] as const;

export function PartnershipDescription() {
  const { i18n } = useLocalization();
  return (
    <View
      testID="tivra-partnership-description"
      gap="300"
      paddingHorizontal="spacing300"
      paddingBottom="300"
    >
      {items.map(({ svg, keyTitle, keyDescription }) => (
        <View key={keyTitle} testID="tivra-partnership-description-item" gap="100">
          <View flexDirection="row" alignItems="center" gap="150">
            <View
              testID="tivra-partnership-description-item-icon"
              width={36}
              height={36}
              alignItems="center"
              justifyContent="center"
              borderRadius="default"
              backgroundColor="sunflower100"
            >
              <Icon svg={svg} size={20} />
            </View>
            <Text variant="bodyPlumpMd" flex={1}>
              {i18n.t(`partnershipScreen.description.${keyTitle}`)}
            </Text>
          </View>
          <Text variant="bodyThickSm" color="neutralForegroundPowerful">
            {i18n.t(`partnershipScreen.description.${keyDescription}`)}
          </Text>
        </View>
      ))}
    </View>
  );
}
