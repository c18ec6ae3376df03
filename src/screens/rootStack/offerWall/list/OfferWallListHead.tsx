import { useLocalization } from '@/core/localization';
import type { OfferWallBanner, OfferWallHandlerInfos } from '@/data/shops';
import { getFontFamily, Text, useScreenSpacing, View } from '@qirv-uikit/components/primitives';
import { useTheme } from '@tivra-uikit/theme';

import { OfferWallShopsCarousel } from '../banners/OfferWallShopsCarousel';

export interface OfferWallListHeadProps {
  infos: Pick<OfferWallHandlerInfos, 'shops' | 'endowment' | 'categories' | 'categoryId'>;
  banners: readonly OfferWallBanner[];
  setItemIsLoading: (isLoading: boolean) => void;
  navigateToCategory: (categoryId: number, subCategoryId?: number) => void;
}

/** What stands above the shops and scrolls with them. */
export function OfferWallListHead({
  infos,
  banners,
  setItemIsLoading,
  navigateToCategory,
}: OfferWallListHeadProps) {
  const { i18n } = useLocalization();
  const { fontFamily, spacing } = useTheme();
  const { margin } = useScreenSpacing();
  const { shops, endowment, categories, categoryId } = infos;

  if (banners.length === 0) return <View height={spacing.spacing300} />;
  return (
    <View paddingTop="spacing200">
      {categoryId === 0 && (
        <Text
          role="heading"
          variant="headingS"
          marginBottom="spacing150"
          {...getFontFamily(fontFamily.inter, 'semi-bold')}
          style={{ marginHorizontal: margin }}
        >
          {i18n.t('offerWall.carousel.title')}
        </Text>
      )}
      <OfferWallShopsCarousel
        shops={shops}
        banners={banners}
        endowment={endowment}
        categories={categories}
        flatViewStyle={{ marginBottom: spacing.spacing300 }}
        setItemIsLoading={setItemIsLoading}
        navigateToCategory={navigateToCategory}
      />
    </View>
  );
}
