import { Image } from 'expo-image';

import type { ShopDetail } from '@/data/shops';
import { useOpenLink } from '@/shared/hooks/useOpenLink';
import { Text, View } from '@tivra-uikit';

import { Markdown } from '../markdown/Markdown';

const ICON = { width: 40, height: 40 };

/** A shop's terms of use as elements to render; undefined if it has none. */
export function useCharacteristics(conditions: ShopDetail['conditions'] | undefined) {
  const [openLink] = useOpenLink();

  const getShopCondition = conditions?.map(
    (condition, index) =>
      condition && (
        <View key={index} gap="200">
          {condition.title && (
            <Text variant="titleSm" role="heading">
              {condition.title}
            </Text>
          )}
          {condition.conditionDescriptions?.map(({ iconPath, description }, row) => (
            <View key={row} flexDirection="row" alignItems="center" gap="200">
              {iconPath && <Image source={iconPath} contentFit="contain" style={ICON} />}
              <Markdown
                text={description ?? ''}
                onLinkPress={(url) => void openLink(url)}
                flex={1}
              />
            </View>
          ))}
        </View>
      ),
  );
  return { getShopCondition };
}
