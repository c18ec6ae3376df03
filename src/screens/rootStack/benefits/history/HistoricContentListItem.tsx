import { useNavigation } from '@react-navigation/native';
import { use } from 'react';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';
import { useGetDistributionDetails, type ReceivedDistribution } from '@/data/distributions';
import { formatMoney } from '@/shared/format';
import { bellIcon, shareIcon } from '@qirv-uikit';
import {
  AmountCard,
  AmountCardProgressContent,
  SwipeableItemList,
  SwipeableItemListContext,
  SwipeButton,
  View,
} from '@tivra-uikit';

import { getWalletPicture } from './pictures';
import { useExpiryLabel } from './useExpiryLabel';
import { useReminder } from './useReminder';

type Action = 'calendar' | 'send';
const icons = { calendar: bellIcon, send: shareIcon };

/** The published app's scheme, whatever the build's own is. */
const LINK_SCHEME = 'vizozedu://';

/** A received amount, with actions if some of it is left. */
export function HistoricContentListItem({ item }: { item: ReceivedDistribution }) {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const { appFeatures } = useAppFeatures();
  const details = useGetDistributionDetails(item);
  const expiryLabel = useExpiryLabel();
  const addReminder = useReminder(LINK_SCHEME);
  const { currentSwipeableRef } = use(SwipeableItemListContext);
  const { name, amount, remainingAmount, labelBadge, activeWallet, isNotSharable } = details;
  const { endDate } = item;
  const isActionable = activeWallet && !details.noLeftAmount;
  const distributionId = String(item.id);

  const closeRow = () => currentSwipeableRef?.current?.close();

  function share() {
    void track('clickedSharePaymentPopover');
    if (!remainingAmount) return;
    navigation.navigate('SharedDistributionsStack', {
      screen: 'RecipientsSelectionScreen',
      params: {
        distributionId,
        distributionName: name,
        leftAmount: remainingAmount,
        isSharingBalanceViaThePaymentScreen: true,
      },
    });
  }

  function remind() {
    void track('clickedRemindMePopover');
    if (endDate) void addReminder(details, endDate);
  }

  function open() {
    void track('clickedReceivedPaymentDetails');
    if (appFeatures.showRememberFeatureModal) return;
    navigation.navigate('DistributionDetailModal', { distributionId, kind: item.__typename });
  }

  const run = (action: Action) => (action === 'send' ? share() : remind());

  const actions: Action[] = isActionable
    ? [...(endDate ? ['calendar' as const] : []), ...(isNotSharable ? [] : ['send' as const])]
    : [];
  const label = (action: Action) => i18n.t(`myPaymentsScreen.quickActions.${action}`);

  return (
    <SwipeableItemList
      swipeable={actions.length > 0}
      backgroundColor="transparent"
      childrenContainerStyle={{ paddingVertical: 0, backgroundColor: 'transparent' }}
      renderRightActions={() => (
        <View flexDirection="row" alignItems="center" gap="100" paddingHorizontal="100">
          {actions.toReversed().map((action) => (
            <SwipeButton
              key={action}
              svg={icons[action]}
              aria-label={label(action)}
              color={
                action === 'send'
                  ? 'interactiveBackgroundReversePowerful'
                  : 'interactiveBackgroundReverseBalanced'
              }
              onPress={() => {
                closeRow();
                run(action);
              }}
            />
          ))}
        </View>
      )}
    >
      <AmountCard
        testID="tivra-received-amount-card-container"
        title={name}
        svg={getWalletPicture(details.walletType)}
        backgroundIconColor="interactiveBackgroundMinor"
        amount={amount ? Number(amount.value) : undefined}
        amountText={formatMoney(amount)}
        tag={labelBadge && i18n.t(labelBadge.label)}
        tagVariant={labelBadge?.variant}
        bottomLabel={expiryLabel(endDate)}
        quickActions={
          actions.length > 0
            ? actions.map((action) => ({
                label: label(action),
                icon: icons[action],
                callback: () => run(action),
              }))
            : undefined
        }
        onQuickActionPress={closeRow}
        onPress={open}
      >
        {activeWallet && remainingAmount && (
          <AmountCardProgressContent
            label={i18n.t('myPaymentsScreen.sold')}
            progressValue={remainingAmount.value}
            progressText={formatMoney(remainingAmount)}
          />
        )}
      </AmountCard>
    </SwipeableItemList>
  );
}
