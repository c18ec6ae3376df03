import { use, useRef } from 'react';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';

import { TivraSpinner } from '@/assets';
import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import {
  fetchTopUp,
  useBeneficiaryId,
  useInformationsTopUp,
  type TopUpInformations,
} from '@/data/mealCard';
import { TopupStatusEnum } from '@/graphql/schema';
import { useSend } from '@/shared/form';
import { getRowKeys } from '@/shared/getRowKeys';
import { Page } from '@/shared/page';
import { SwitchV2, Text, View, type BottomModalV2Ref } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { OnboardingContext } from '../OnboardingContext';
import { RemovalSheet } from './RemovalSheet';
import { TopUpCardInformation } from './TopUpCardInformation';
import { TopUpLimits } from './TopUpLimits';
import { deleteCards, updateTopUpStatus } from './topUpTasks';

const enter = FadeInDown.delay(300);
const leave = FadeOutDown.delay(300);

const getTokens = (topUp?: TopUpInformations) => topUp?.tokenizedCards?.map(({ token }) => token);

/** Turns the top-up on and off, and shows which bank card pays it. */
export function TopUpScreen() {
  const { i18n } = useLocalization();
  const sheet = useRef<BottomModalV2Ref>(null);
  const beneficiaryId = useBeneficiaryId();
  const { data, refetch } = useInformationsTopUp('cache-first');
  const status = data?.topupStatusEnum?.status;
  const isOn = !status || status === TopupStatusEnum.Activated;
  const openOnboarding = use(OnboardingContext);
  const cardKeys = getRowKeys(data?.tokenizedCards, ({ token }) => token);

  const change = useSend(updateTopUpStatus, {
    failure: i18n.t(isOn ? 'topUp.errorDeactivate' : 'topUp.errorActivate'),
    onDone: () => undefined,
  });
  const removal = useSend(deleteCards, {
    // Removes every linked card, so first check that they are still the ones on screen.
    expected: {
      value: getTokens(data),
      read: async (client) => getTokens(await fetchTopUp(client, beneficiaryId)),
    },
    success: i18n.t('topUp.successDeleteCard'),
    failure: i18n.t('topUp.errorDeleteCard'),
    retryLabel: i18n.t('topUp.errorDeleteRetry'),
    onDone: () => undefined,
  });
  const isBusy = change.isSending || removal.isSending;

  function toggle() {
    if (isBusy) return;
    void track(isOn ? 'topupToggleOff' : 'topupToggleOn');
    if (!isOn && !data.tokenizedCards?.length) {
      // Nothing to turn on without a card, unless one was linked on another phone.
      refetch().then(openOnboarding, (error: unknown) =>
        console.warn('The top-up could not be refetched: ', error),
      );
      return;
    }
    const newStatus = isOn ? TopupStatusEnum.Deactivated : TopupStatusEnum.Activated;
    void change.send({ beneficiaryId, status: newStatus });
  }

  async function remove() {
    await removal.send(beneficiaryId);
    sheet.current?.dismiss();
  }

  return (
    <Page
      note={
        isOn && (
          <Animated.View entering={enter} exiting={leave}>
            <TopUpLimits />
          </Animated.View>
        )
      }
    >
      <HandleTopUpSection checked={isOn} handlePress={toggle} />
      {isOn && (
        <Animated.View
          testID="tivra-top-up-card-section"
          entering={enter}
          exiting={leave}
          style={{ gap: 16 }}
        >
          {isBusy ? (
            <TivraSpinner size="small" />
          ) : (
            data?.tokenizedCards?.map((card, index) => (
              <TopUpCardInformation
                key={cardKeys[index]}
                card={card}
                onPress={() => sheet.current?.present()}
              />
            ))
          )}
        </Animated.View>
      )}
      <RemovalSheet
        ref={sheet}
        isRemoving={removal.isSending}
        onCancel={() => sheet.current?.dismiss()}
        onConfirm={() => void remove()}
      />
    </Page>
  );
}

interface HandleTopUpSectionProps {
  checked: boolean;
  handlePress: () => void;
}

function HandleTopUpSection({ checked, handlePress }: HandleTopUpSectionProps) {
  const { i18n } = useLocalization();
  const { spacing } = useTheme();
  const label = i18n.t('topUp.handleTopUp');
  return (
    <View testID="tivra-handle-top-up-section" flexDirection="row" alignItems="center">
      <Text variant="bodyM1" flex={1}>
        {label}
      </Text>
      <SwitchV2
        aria-label={label}
        checked={checked}
        switchHeight={30}
        switchWidth={spacing.spacing750}
        handlePress={handlePress}
      />
    </View>
  );
}
