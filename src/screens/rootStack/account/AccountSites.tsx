import { useEffect, useEffectEvent, useRef } from 'react';

import { useLocalization } from '@/core/localization';
import type { CurrentUser } from '@/core/session';
import { Divider, useTileIcon } from '@/shared/components';
import { getRowKeys } from '@/shared/getRowKeys';
import { useOpenLink } from '@/shared/hooks';
import { BottomModalV2, Button, globeIcon, MenuItem, Text } from '@qirv-uikit';
import { type SheetRef, useTheme } from '@tivra-uikit';

import { findSites } from './findSites';
import { SectionTitle } from './SectionTitle';

type AccountSitesProps = {
  infos: CurrentUser['kalumsitesInfo'] | undefined;
  disabled: boolean;
  /** Set by a deep link: opens the site without a press. */
  opensAtOnce: boolean;
};

/** Opens the works council's site. With several, a sheet lets the user choose. */
export function AccountSites({ infos, disabled, opensAtOnce }: AccountSitesProps) {
  const { i18n } = useLocalization();
  const toTileIcon = useTileIcon();
  const { colors } = useTheme();
  const [openLink] = useOpenLink();
  const sheet = useRef<SheetRef>(null);
  const sites = findSites(infos);
  const keys = getRowKeys(sites, ({ url }) => url);

  const open = () => {
    if (sites.length > 1) sheet.current?.present();
    else if (sites[0]) void openLink(sites[0].url);
  };

  const openFromLink = useEffectEvent(open);
  const isOpenedByLink = opensAtOnce && sites.length > 0;
  useEffect(() => {
    if (isOpenedByLink) openFromLink();
  }, [isOpenedByLink]);

  if (sites.length === 0) return null;
  return (
    <>
      <SectionTitle title={i18n.t('account.titleOrganization')} />
      <MenuItem
        hideArrow
        icon={toTileIcon(globeIcon, 'Mint')}
        title={i18n.t('account.myCSE')}
        description={i18n.t('account.myCSEDescription')}
        disabled={disabled}
        testID="tivra-account-site"
        onPress={open}
      />
      <Divider />
      <BottomModalV2 ref={sheet} accessibilityLabel={i18n.t('account.siteModalTitle')}>
        <Text variant="headingS" textAlign="center" marginBottom="spacing200">
          {i18n.t('account.siteModalTitle')}
        </Text>
        {sites.map(({ url, name }, index) => (
          <Button
            key={keys[index]}
            type="tertiary"
            label={name}
            onPress={() => void openLink(url)}
          />
        ))}
        <Button
          type="tertiary"
          label={i18n.t('account.siteModalButton')}
          labelStyle={{ color: colors.grey600 }}
          onPress={() => sheet.current?.dismiss()}
        />
      </BottomModalV2>
    </>
  );
}
