import type { TopUpInformations } from '@/data/mealCard';
import { TopupStatusEnum } from '@/graphql/schema';
import type { RouteTable } from '@/shared/routes';

import { OnBoardingTopUpScreen } from './linking/OnBoardingTopUpScreen';
import { TopUpScreen } from './management/TopUpScreen';
import { RegularizePaymentTopUpScreen } from './settlement/RegularizePaymentTopUpScreen';

type TopUpStackParams = {
  OnBoardingTopUpScreen: undefined;
  RegularizePaymentTopUpScreen: undefined;
  TopUpScreen: undefined;
};

export const topUpStack: RouteTable<TopUpStackParams> = {
  OnBoardingTopUpScreen: {
    screen: () => OnBoardingTopUpScreen,
    title: 'topUpOnBoarding.title',
  },
  RegularizePaymentTopUpScreen: {
    screen: () => RegularizePaymentTopUpScreen,
    title: 'topUpRegularizePayment.title',
  },
  TopUpScreen: { screen: () => TopUpScreen, title: 'topUp.title' },
};

export type TopUpScreenName = keyof TopUpStackParams;

/** The screen for the state of the top-up. */
export function chooseScreen(
  { topupStatusEnum, tokenizedCards }: TopUpInformations,
  currentScreen?: TopUpScreenName,
): TopUpScreenName {
  const status = topupStatusEnum?.status;
  if (status === TopupStatusEnum.Inactivated) return 'RegularizePaymentTopUpScreen';
  const hasCard = Boolean(tokenizedCards?.length);
  if (status === TopupStatusEnum.Activated || hasCard) return 'TopUpScreen';
  // After removing their bank card, users stay on this screen until they turn the switch on.
  return currentScreen === 'TopUpScreen' ? currentScreen : 'OnBoardingTopUpScreen';
}
