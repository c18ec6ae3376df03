import { useEffect, useState } from 'react';

import { track } from '@/core/analytics';
import { config } from '@/core/config';
import { useLocalization } from '@/core/localization';
import { StorageTools } from '@/core/storage/StorageTools';
import { useBeneficiaryId } from '@/data/mealCard';
import { paymentSheet } from '@/platform/paymentSheet';
import { plainStore } from '@/platform/plainStore';
import { system } from '@/platform/system';
import { useOpenLink } from '@/shared/hooks';
import { getFontFamily, MenuItem, mobileIcon, useScreenSpacing } from '@qirv-uikit';

const isIOS = system.os === 'ios';

export const hasWalletEntry = !isIOS || Boolean(paymentSheet.openWalletSetup);

/** Opens the phone's wallet. Highlighted with a dot until it has been used once. */
export function WalletEntry() {
  const { i18n } = useLocalization();
  const { isLarge } = useScreenSpacing();
  const [openLink] = useOpenLink();
  const { wasOpened, markAsOpened } = useWasOpened();

  async function open() {
    void track(isIOS ? 'appleWalletXPayInHouseClicked' : 'googleWalletXPayInHouseClicked');
    try {
      await (isIOS ? paymentSheet.openWalletSetup?.() : openLink(config.androidWalletUrl, true));
      if (!wasOpened) await markAsOpened();
    } catch (error) {
      console.warn('The wallet did not open: ', error);
    }
  }

  return (
    <MenuItem
      testID="tivra-xpay-redirection-cta"
      title={i18n.t(isIOS ? 'foodCard.addApay' : 'foodCard.addGpay')}
      titleStyle={getFontFamily('Inter', 'regular')}
      icon={isLarge ? mobileIcon : undefined}
      iconSize={24}
      highlight={!wasOpened}
      onPress={() => void open()}
    />
  );
}

/** Stored per user, since several may share the phone. */
function useWasOpened() {
  const userId = useBeneficiaryId();
  const key = `${StorageTools.TIVRA_ADD_TO_WALLET_IS_CLICKED}_${userId}`;
  const [openedKey, setOpenedKey] = useState<string>();
  useEffect(() => {
    void plainStore.get(key).then((value) => value === 'true' && setOpenedKey(key));
  }, [key]);

  async function markAsOpened() {
    await plainStore.set(key, 'true');
    setOpenedKey(key);
  }
  return { wasOpened: openedKey === key, markAsOpened };
}
