import { clockIcon } from '@qirv-uikit';
import { Tag, WalletCardContentDefault } from '@tivra-uikit';

import { useLocalization, useTranslationApi } from '@/core/localization';
import type { Endowment } from '@/data/wallets';
import { calculateHowManyDaysLeft, formatMoney, isInLessThanAMonth } from '@/shared/format';

import { useGetBenefitsEndowments } from './useWalletEndowments';
import { WalletPage } from './WalletPage';

const nothing = { value: '0', currency: 'EUR' };

/** The wallets into which employers put money. */
export function BenefitsScreen() {
  const { i18n } = useLocalization();
  const { benefitsEndowments, loadingEndowments, refetchEndowments } = useGetBenefitsEndowments();
  return (
    <WalletPage
      testID="tivra-benefits-tab-item-content"
      title={i18n.t('benefitsScreen.title')}
      endowments={benefitsEndowments}
      isLoading={loadingEndowments}
      onRefresh={() => void refetchEndowments()}
      isDisabled={(endowment) => !endowment.remainingAmount}
      renderContent={(endowment) => <PoolWallet endowment={endowment} />}
    />
  );
}

function PoolWallet({ endowment }: { endowment: Endowment }) {
  const { i18n } = useLocalization();
  const translate = useTranslationApi();
  const { remainingAmount, nextExpirationDate, wallet } = endowment;
  return (
    <WalletCardContentDefault
      title={translate(wallet?.names)?.text}
      subTitle={formatMoney(remainingAmount ?? nothing)}
      description={remainingAmount ? undefined : i18n.t('home.noAmount')}
      tag={remainingAmount && nextExpirationDate && <ExpiryTag date={nextExpirationDate} />}
    />
  );
}

function ExpiryTag({ date }: { date: string }) {
  const { i18n } = useLocalization();
  const count = calculateHowManyDaysLeft(date);
  if (Number.isNaN(count)) return null;
  return (
    <Tag
      size="LARGE"
      icon={clockIcon}
      variant={isInLessThanAMonth(date) ? 'warning' : 'neutral'}
      label={`${i18n.t('home.expirationDate')}${count} ${i18n.t('home.days', { count })}`}
    />
  );
}
