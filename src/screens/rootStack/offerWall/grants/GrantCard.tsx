import { useLocalization } from '@/core/localization';
import { BaseCard, chevronRightIcon, Icon, infoIcon, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

/** Tells the user, above the shops, that an employer covers part of the price. */
export function GrantCard({ onPress }: { onPress: () => void }) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  return (
    <BaseCard
      variant="copyCard"
      testID="tivra-grant-card"
      backgroundColor="grey800"
      borderWidth={0}
      onPress={onPress}
    >
      <View flex={1} flexDirection="row" alignItems="center" style={{ gap: 12 }}>
        <Icon svg={infoIcon} size={20} color={colors.white} />
        <Text flex={1} variant="bodyS1" weight="bold" color="white">
          {i18n.t('offerWall.grantCardContent')}
        </Text>
        <Icon svg={chevronRightIcon} size={24} color={colors.white} />
      </View>
    </BaseCard>
  );
}
