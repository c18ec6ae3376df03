import { useNavigation } from '@react-navigation/native';
import { Fragment, useRef } from 'react';

import { track } from '@/core/analytics';
import { config } from '@/core/config';
import { useLocalization } from '@/core/localization';
import type { ReceivedDistribution, useGetDistributionDetails } from '@/data/distributions';
import { Divider } from '@/shared/components';
import { formatLiteralDate, formatMoney } from '@/shared/format';
import {
  calendarIcon,
  clockIcon,
  giftIcon,
  Text,
  userIcon,
  walletIcon,
  type BottomModalV2Ref,
} from '@qirv-uikit';

import { useReminder } from '../history/useReminder';
import { DistributionDetailScreenItem } from './DistributionDetailScreenItem';
import { ExpirationModal } from './ExpirationModal';

type DistributionDetailScreenReceivedProps = {
  distribution: ReceivedDistribution;
  details: ReturnType<typeof useGetDistributionDetails>;
};

function getSender(item: ReceivedDistribution): string {
  if (item.__typename === 'OrganizationDistribution') return item.organizationPreview?.name ?? '';
  if (item.__typename !== 'UserDistribution') return '';
  return item.userPreview?.email ?? item.userPreview?.user?.login ?? '';
}

/** The sender, balance and expiry date of a received amount. */
export function DistributionDetailScreenReceived({
  distribution,
  details,
}: DistributionDetailScreenReceivedProps) {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const addReminder = useReminder(config.deepLinkSchema ?? '');
  const sheet = useRef<BottomModalV2Ref>(null);
  const { name, remainingAmount, creationDate, noLeftAmount, activeWallet } = details;
  const { endDate } = distribution;
  const canAddReminder = activeWallet && !noLeftAmount && endDate;
  const texts = 'myPaymentDetailScreen';

  const rows = [
    { icon: giftIcon, label: 'reason', value: name },
    { icon: walletIcon, label: 'leftAmount', value: formatMoney(remainingAmount) ?? '' },
    { icon: calendarIcon, label: 'creationDate', value: formatLiteralDate(creationDate) ?? '' },
    { icon: userIcon, label: 'sender', value: getSender(distribution) },
  ] as const;

  return (
    <>
      {rows.map(
        ({ icon, label, value }) =>
          (label !== 'reason' || value !== '') && (
            <Fragment key={label}>
              <DistributionDetailScreenItem
                icon={icon}
                title={i18n.t(`${texts}.${label}`)}
                descriptions={value}
                disabled={noLeftAmount}
              />
              <Divider />
            </Fragment>
          ),
      )}
      <DistributionDetailScreenItem
        icon={clockIcon}
        title={i18n.t(`${texts}.endDate`)}
        descriptions={formatLiteralDate(endDate) ?? ''}
        disabled={noLeftAmount}
        hasPaleIcon={!canAddReminder}
        onPress={canAddReminder ? () => sheet.current?.present() : undefined}
      />
      {!activeWallet && (
        <Text variant="bodyS1" marginTop="spacing200">
          {i18n.t(
            `${texts}.${'cancellationDate' in distribution && distribution.cancellationDate ? 'cancelledDescription' : 'expiredDescription'}`,
          )}
        </Text>
      )}
      <ExpirationModal
        ref={sheet}
        handleOnClose={() => sheet.current?.dismiss()}
        onNotifyPress={() => {
          void track('enableNotifRedirection');
          sheet.current?.dismiss();
          navigation.navigate('AccountStack', { screen: 'Communications' });
        }}
        onCalendarPress={() => {
          void track('addToCalendar');
          if (endDate) void addReminder(details, endDate);
        }}
      />
    </>
  );
}
