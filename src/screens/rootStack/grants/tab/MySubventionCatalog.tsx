import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Assets } from '@/assets';
import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import type { ListedSituation } from '@/data/grants';
import { getRowKeys } from '@/shared/getRowKeys';
import { Button, Text, View, WalletCard, WalletCardContentDefault } from '@tivra-uikit';

import { getCatalogSubTitle } from '../rules/listTexts';

const PREVIEW_COUNT = 2;

const fadeColors = [
  'rgba(255, 255, 255, 0.2)',
  'rgba(255, 255, 255, 0.3)',
  'rgba(255, 255, 255, 0.5)',
  'rgba(255, 255, 255, 0.8)',
  'rgba(255, 255, 255, 0.9)',
  '#FFFFFF',
] as const;
/** Leaves the first grant readable. */
const fadeStops = [0.45, 0.5, 0.6, 0.75, 0.9, 1] as const;

/** Preview of the grants that the user isn't eligible for. */
export function MySubventionCatalog({ situations }: { situations: readonly ListedSituation[] }) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const hasMore = situations.length > PREVIEW_COUNT;
  const keys = getRowKeys(situations, ({ perk }) => perk.id);

  function showAll() {
    void track('seeAllGrants');
    navigation.navigate('GestionStack', { screen: 'MySubventionCatalogList' });
  }

  if (situations.length === 0) return null;
  return (
    <View marginTop="200" marginHorizontal="200" gap="200">
      <Text role="heading" variant="bodyPlumpMd">
        {i18n.t('mySubventionScreen.catalog.title')}
      </Text>
      <View gap="200">
        {situations.slice(0, PREVIEW_COUNT).map(({ perk }, index) => (
          <WalletCard
            key={keys[index]}
            isDisabled
            svg={Assets.getSubventionIllustration(perk.type)}
            onPress={() =>
              navigation.navigate('GestionStack', {
                screen: 'MyIneligibleGrantDetails',
                params: { situationId: perk.id, organizationId: perk.orgaUuid ?? '' },
              })
            }
          >
            <WalletCardContentDefault
              title={perk.name ?? undefined}
              titleVariant="bodyNormalSm"
              titleColor="neutralForegroundBase"
              subTitle={getCatalogSubTitle(i18n, perk)}
            />
          </WalletCard>
        ))}
        {hasMore && (
          <>
            <LinearGradient
              testID="tivra-subventions-catalog-linear-gradient"
              colors={fadeColors}
              locations={fadeStops}
              pointerEvents="none"
              style={StyleSheet.absoluteFill}
            />
            <Button
              variant="interactiveSecondaryMedium"
              label={i18n.t('mySubventionScreen.catalog.labelCTA')}
              onPress={showAll}
            />
          </>
        )}
      </View>
    </View>
  );
}
