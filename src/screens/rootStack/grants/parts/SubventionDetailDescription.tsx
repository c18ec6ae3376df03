import { useLocalization } from '@/core/localization';
import { CollapsableDescriptionText } from '@/shared/components';
import { Text, View } from '@qirv-uikit';

interface SubventionDetailDescriptionProps {
  content?: string | null;
  numberOfLines?: number;
}

/** The employer's description of a grant. */
export function SubventionDetailDescription({
  content,
  numberOfLines = 10,
}: SubventionDetailDescriptionProps) {
  const { i18n } = useLocalization();
  return (
    <View gap="spacing100">
      <Text role="heading" variant="bodyM1" weight="bold">
        {i18n.t('mySubventionsDetailScreen.descriptionTitle')}
      </Text>
      <CollapsableDescriptionText
        title={i18n.t('mySubventionsDetailScreen.descriptionModalTitle')}
        content={content}
        numberOfLines={numberOfLines}
      />
    </View>
  );
}
