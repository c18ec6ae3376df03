import { Card, Icon, Text } from '@tivra-uikit';

export const AboutItemType = { URL: 'url', OpenTime: 'opentime' } as const;
export type AboutItemType = (typeof AboutItemType)[keyof typeof AboutItemType];

export interface ShopAboutItemProps {
  type: AboutItemType;
  /** An SVG document. */
  icon: string;
  description: string;
  onPress: () => void;
}

export function ShopAboutItem({ type, icon, description, onPress }: ShopAboutItemProps) {
  return (
    <Card
      testID={`tivra-shop-about-${type}`}
      variant="linkCard"
      onPress={onPress}
      contentContainerStyle={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        padding: 16,
      }}
    >
      <Text variant="bodyPlumpMd" flexShrink={1}>
        {description}
      </Text>
      <Icon svg={icon} size={20} color="neutralForegroundPowerful" />
    </Card>
  );
}
