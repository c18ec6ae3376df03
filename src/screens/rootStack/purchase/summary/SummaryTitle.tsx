import { Icon, Text, View } from '@tivra-uikit';

export function SummaryTitle({ icon, title }: { icon: string; title: string }) {
  return (
    <View flexDirection="row" alignItems="center" gap="100">
      <Icon svg={icon} size={24} />
      <Text variant="bodyPlumpMd" role="heading" flexShrink={1}>
        {title}
      </Text>
    </View>
  );
}
