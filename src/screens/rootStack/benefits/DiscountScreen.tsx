import { View } from 'react-native';

import { useCustomQuery } from '@/core/gateway';
import { useLocalization, useTranslationApi } from '@/core/localization';
import { GET_AUTHENTICATED_USER_SAVED_AMOUNT } from '@/data/amounts';
import { formatMoney, isPositive } from '@/shared/format';
import { sparkleIcon } from '@qirv-uikit';
import { Tag, WalletCardContentDefault } from '@tivra-uikit';

import { useGetDiscountEndowments } from './useWalletEndowments';
import { WalletCards } from './WalletCards';
import { WalletPage } from './WalletPage';

/** The home's discount tab: wallets with reduced prices, and the total saved so far. */
export function DiscountScreen() {
  const { i18n } = useLocalization();
  const translate = useTranslationApi();
  const wallets = useGetDiscountEndowments();
  return (
    <WalletPage title={i18n.t('discountScreen.title')} query={wallets}>
      <SavedAmount />
      <WalletCards
        testID="tivra-discount-content"
        endowments={wallets.data}
        renderContent={({ wallet }) => (
          <WalletCardContentDefault
            title={translate(wallet?.names)?.text}
            description={translate(wallet?.descriptions)?.text}
          />
        )}
      />
    </WalletPage>
  );
}

function SavedAmount() {
  const { i18n } = useLocalization();
  const { data, loading } = useCustomQuery(GET_AUTHENTICATED_USER_SAVED_AMOUNT, {
    fetchPolicy: 'cache-and-network',
  });
  if (loading && !data) {
    // A placeholder, so that the wallets below do not jump.
    return (
      <View aria-hidden style={{ opacity: 0 }}>
        <Tag size="LARGE" variant="neutral" label=" " />
      </View>
    );
  }
  const savedAmount = data?.authenticatedUser?.savedAmount;
  const amount = formatMoney(savedAmount);
  if (!savedAmount || !amount) return null;

  const hasSaved = isPositive(savedAmount);
  const count = Number(savedAmount.value) || 0;
  return (
    <View testID="tivra-saved-amount">
      <Tag
        size="LARGE"
        variant={hasSaved ? 'success' : 'neutral'}
        icon={hasSaved ? sparkleIcon : undefined}
        label={`${amount} ${i18n.t('discountScreen.congratsTag', { count })}`}
      />
    </View>
  );
}
