import { Divider } from '@/shared/components';
import { Icon, Text, View } from '@qirv-uikit';

/** Section title. With an icon, it also has a divider. */
export function DetailsTitle({ title, icon }: { title: string; icon?: string }) {
  const text = (
    <Text role="heading" variant="bodyM1" weight={icon ? 'bold' : 'medium'}>
      {title}
    </Text>
  );
  if (!icon) return text;
  return (
    <View flexDirection="row" alignItems="center" gap="spacing150">
      <View padding="spacing100" backgroundColor="grey100" borderRadius="radii100">
        <Icon svg={icon} size={32} />
      </View>
      <View flex={1} gap="spacing50">
        {text}
        <Divider />
      </View>
    </View>
  );
}
