import { useLocalization } from '@/core/localization';
import type { OfferWallBanner, OfferWallHandlerInfos } from '@/data/shops';
import { Text, useScreenSpacing, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { OfferWallShopsCarousel } from '../banners/OfferWallShopsCarousel';
import { GrantCard } from '../grants/GrantCard';

export interface OfferWallListHeadProps {
  infos: Pick<OfferWallHandlerInfos, 'shops' | 'endowment' | 'categories' | 'categoryId'>;
  banners: readonly OfferWallBanner[];
  setItemIsLoading: (isLoading: boolean) => void;
  /** Only set if an employer covers part of the price. */
  showGrants?: () => void;
  navigateToCategory: (categoryId: number, subCategoryId?: number) => void;
}

/** The part above the shops that scrolls with them. */
export function OfferWallListHead({
  infos,
  banners,
  setItemIsLoading,
  showGrants,
  navigateToCategory,
}: OfferWallListHeadProps) {
  const { i18n } = useLocalization();
  const { spacing } = useTheme();
  const { margin } = useScreenSpacing();
  const { shops, endowment, categories, categoryId } = infos;

  return (
    <View paddingTop={banners.length > 0 ? 'spacing200' : 'spacing300'}>
      {banners.length > 0 && categoryId === 0 && (
        <Text
          role="heading"
          variant="headingS"
          weight="semi-bold"
          marginBottom="spacing150"
          style={{ marginHorizontal: margin }}
        >
          {i18n.t('offerWall.carousel.title')}
        </Text>
      )}
      {banners.length > 0 && (
        <OfferWallShopsCarousel
          shops={shops}
          banners={banners}
          endowment={endowment}
          categories={categories}
          flatViewStyle={{ marginBottom: spacing.spacing300 }}
          setItemIsLoading={setItemIsLoading}
          navigateToCategory={navigateToCategory}
        />
      )}
      {showGrants && (
        <View marginBottom="spacing300" style={{ marginHorizontal: margin }}>
          <GrantCard onPress={showGrants} />
        </View>
      )}
    </View>
  );
}
