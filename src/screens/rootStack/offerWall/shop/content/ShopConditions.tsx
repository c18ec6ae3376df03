import { useLocalization } from '@/core/localization';
import type { ShopDetail } from '@/data/shops';
import { useCharacteristics } from '@/shared/components';
import { Banner, BannerType, View } from '@tivra-uikit';

import { getClosingSoonNotice } from '../shopNotices';
import { ShopEmptyState } from './ShopEmptyState';

export function ShopConditions({ shop }: { shop: ShopDetail }) {
  const { i18n } = useLocalization();
  const { getShopCondition } = useCharacteristics(shop.conditions);
  const notice = getClosingSoonNotice(i18n, shop);
  const address = shop.url || i18n.t('shop.informationBanner.withoutUrl');

  return (
    <View gap="300">
      {notice && (
        <Banner
          type={BannerType.WARNING}
          title={notice.title}
          description={`${notice.description}${address}`}
        />
      )}
      {getShopCondition ?? <ShopEmptyState />}
    </View>
  );
}
