import { useRef } from 'react';

import { track } from '@/core/analytics';
import { useLocalization, useTranslationApi } from '@/core/localization';
import { isPhysicalShop, type ShopDetail } from '@/data/shops';
import { system } from '@/platform/system';
import { Markdown } from '@/shared/components';
import { useOpenLink } from '@/shared/hooks';
import { Button, getFontWeight, SideModal, type SideModalRef, View } from '@tivra-uikit';

import { chevron, externalLink, mapPin } from '../icons';
import { getMapSearch } from '../shopRules';
import { AboutItemType, ShopAboutItem } from './ShopAboutItem';
import { ShopEmptyState } from './ShopEmptyState';

export function ShopDescriptions({ shop }: { shop: ShopDetail }) {
  const { i18n } = useLocalization();
  const translate = useTranslationApi();
  const [openLink] = useOpenLink();
  const timetable = useRef<SideModalRef>(null);
  const description = translate(shop.descriptionsMarkdown)?.text;
  const timesAndPrices = translate(shop.timesAndPricesMarkdown)?.text;
  const { url } = shop;

  function findShop() {
    void track('locateAroundMe');
    void openLink(getMapSearch(shop.name, system.os));
  }

  if (!description?.trim()) return <ShopEmptyState />;
  return (
    <View gap="300">
      <View gap="100">
        {!!url && (
          <ShopAboutItem
            type={AboutItemType.URL}
            icon={externalLink}
            description={i18n.t('shop.urlDescription')}
            onPress={() => void openLink(url)}
          />
        )}
        {!!timesAndPrices && (
          <ShopAboutItem
            type={AboutItemType.OpenTime}
            icon={chevron}
            description={i18n.t('shop.openTimeDescription')}
            onPress={() => timetable.current?.present()}
          />
        )}
      </View>
      <Markdown text={description} onLinkPress={(address) => void openLink(address)} />
      {isPhysicalShop(shop) && (
        <Button
          variant="interactiveSecondaryMedium"
          icon={mapPin}
          iconSize={18}
          label={i18n.t('shop.findShop')}
          onPress={findShop}
        />
      )}
      <SideModal
        ref={timetable}
        content={
          <Markdown
            text={timesAndPrices ?? ''}
            linkStyle={getFontWeight('Inter', 'bold')}
            onLinkPress={(address) => void openLink(address)}
          />
        }
        primaryLabel={i18n.t('shop.openTimeAndPricesCta')}
        onPrimaryPress={() => timetable.current?.dismiss()}
      />
    </View>
  );
}
