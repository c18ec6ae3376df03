import type { NavigatorScreenParams } from '@react-navigation/native';

import type { Money } from '@/shared/format';
import type { RootRoutes, RouteTable } from '@/shared/routes';

import { ConfirmationScreen } from './ConfirmationScreen';
import { RecipientsSelectionScreen } from './recipients/RecipientsSelectionScreen';
import { SharedDistributionsStackNavigator } from './SharedDistributionsStackNavigator';
import { stepHeader } from './StepHeader';
import { BalanceSharingSummary } from './summary/BalanceSharingSummary';
import { WalletSelectionScreen } from './wallet/WalletSelectionScreen';

/** The distribution that the money is taken from, passed from step to step. */
export type ShareSource = {
  distributionId: string;
  distributionName: string;
  leftAmount: Money;
  endDate?: string | null;
};

export type SharingSteps = {
  WalletSelectionScreen: undefined;
  RecipientsSelectionScreen: ShareSource & { isSharingBalanceViaThePaymentScreen?: boolean };
  BalanceSharingSummary: ShareSource;
};

export type SharedDistributionsStackParams = SharingSteps & { ConfirmationScreen: undefined };

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SharedDistributionsStack: NavigatorScreenParams<SharedDistributionsStackParams> | undefined;
    }
  }
}

export const sharingSteps: RouteTable<SharingSteps> = {
  WalletSelectionScreen: {
    link: 'shareMyBalance',
    screen: () => WalletSelectionScreen,
    title: 'sharedDistribution.title',
    header: stepHeader(1),
    options: { animation: 'fade' },
  },
  RecipientsSelectionScreen: {
    screen: () => RecipientsSelectionScreen,
    title: 'sharedDistribution.title',
    header: stepHeader(2),
    options: { animation: 'fade' },
  },
  BalanceSharingSummary: {
    screen: () => BalanceSharingSummary,
    title: 'sharedDistribution.title',
    header: stepHeader(3),
    options: { animation: 'fade' },
  },
};

/** Replaces the steps once the money is sent, so that the user can't go back to them. */
export const sharingEnd: RouteTable<{ ConfirmationScreen: undefined }> = {
  ConfirmationScreen: { screen: () => ConfirmationScreen, header: 'none' },
};

export const sharingRoutes: RootRoutes = {
  SharedDistributionsStack: {
    screens: { ...sharingSteps, ...sharingEnd },
    navigator: () => SharedDistributionsStackNavigator,
    header: 'none',
    rises: true,
  },
};
