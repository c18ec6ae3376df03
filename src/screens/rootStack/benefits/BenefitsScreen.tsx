import { clockIcon } from '@qirv-uikit';
import { Tabs, Tag, WalletCardContentDefault } from '@tivra-uikit';
import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import Animated from 'react-native-reanimated';

import { track } from '@/core/analytics';
import { useCustomQuery } from '@/core/gateway';
import { useLocalization, useTranslationApi } from '@/core/localization';
import { useNow } from '@/core/records';
import { ALL_DISTRIBUTIONS, GET_USER_DISTRIBUTION } from '@/data/distributions';
import type { Endowment } from '@/data/wallets';
import { calculateHowManyDaysLeft, formatMoney, isInLessThanAMonth } from '@/shared/format';

import { Loaded } from '@/shared/page';

import {
  DistributionType,
  givenAwayOf,
  HISTORIC_PAGE_SIZE,
  HistoricContent,
  receivedOf,
} from './history/HistoricContent';
import { useGetBenefitsEndowments } from './useWalletEndowments';
import { enter, WalletCards } from './WalletCards';
import { WalletPage } from './WalletPage';

const CONTENT = 'tivra-benefits-tab-item-content';
const nothing = { value: '0', currency: 'EUR' };

/** The scroll is near the end so many points before it. */
const NEAR_END = 350;

/** The wallets into which employers put money, and where that money came from and went. */
export function BenefitsScreen() {
  const { i18n } = useLocalization();
  const { benefitsEndowments, loadingEndowments, refetchEndowments } = useGetBenefitsEndowments();
  const history = useCustomQuery(GET_USER_DISTRIBUTION, {
    variables: ALL_DISTRIBUTIONS,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });
  const [indexFocused, setIndexFocused] = useState(0);
  const [currentPage, setCurrentPage] = useState(0);
  const [distributionFilter, setDistributionFilter] = useState(DistributionType.GENERIC);

  const distributions = history.data?.authenticatedUser ?? undefined;
  const isReceived = distributionFilter === DistributionType.GENERIC;
  const count = distributions
    ? (isReceived ? receivedOf(distributions) : givenAwayOf(distributions)).length
    : 0;
  const hasMore = count > (currentPage + 1) * HISTORIC_PAGE_SIZE;

  function showMore({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isNearEnd = layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_END;
    if (isNearEnd && hasMore) setCurrentPage(currentPage + 1);
  }

  function openTab(index: number) {
    if (index === 1) void track('clickedPaymentHistory');
    setIndexFocused(index);
  }

  return (
    <WalletPage
      title={i18n.t('benefitsScreen.title')}
      isLoading={loadingEndowments}
      onRefresh={() => void Promise.allSettled([refetchEndowments(), history.refetch()])}
      onScroll={showMore}
    >
      <Tabs
        tabBarLabels={[i18n.t('benefitsScreen.poolTab'), i18n.t('benefitsScreen.historicTab')]}
        indexFocused={indexFocused}
        onTabPress={openTab}
      />
      {indexFocused === 0 ? (
        <WalletCards
          testID={CONTENT}
          endowments={benefitsEndowments}
          isDisabled={(endowment) => !endowment.remainingAmount}
          renderContent={(endowment) => <PoolWallet endowment={endowment} />}
        />
      ) : (
        <Animated.View entering={enter} testID={CONTENT}>
          <Loaded query={{ ...history, data: distributions }}>
            {(userDistributions) => (
              <HistoricContent
                userDistributions={userDistributions}
                currentPage={currentPage}
                distributionFilter={distributionFilter}
                setDistributionFilter={(filter) => {
                  setCurrentPage(0);
                  setDistributionFilter(filter);
                }}
              />
            )}
          </Loaded>
        </Animated.View>
      )}
    </WalletPage>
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
  const now = useNow();
  const count = calculateHowManyDaysLeft(date, now);
  if (Number.isNaN(count)) return null;
  return (
    <Tag
      size="LARGE"
      icon={clockIcon}
      variant={isInLessThanAMonth(date, now) ? 'warning' : 'neutral'}
      label={`${i18n.t('home.expirationDate')}${count} ${i18n.t('home.days', { count })}`}
    />
  );
}
