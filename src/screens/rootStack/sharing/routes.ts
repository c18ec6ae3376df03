import type { NavigatorScreenParams } from '@react-navigation/native';

import type { SchemaType } from '@/graphql/schemaTypes';
import { ComingSoonScreen } from '@/shared/components';
import type { RootRoutes, RouteTable } from '@/shared/routes';

export type SharedDistributionsStackParams = {
  WalletSelectionScreen: { refetch?: boolean } | undefined;
  RecipientsSelectionScreen: {
    distributionId: string;
    distributionName: string;
    leftAmount: SchemaType<'Money'>;
    isSharingBalanceViaThePaymentScreen: boolean;
  };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SharedDistributionsStack: NavigatorScreenParams<SharedDistributionsStackParams> | undefined;
    }
  }
}

const sharedDistributionsStack: RouteTable<SharedDistributionsStackParams> = {
  WalletSelectionScreen: { link: 'shareMyBalance', screen: () => ComingSoonScreen },
  RecipientsSelectionScreen: { screen: () => ComingSoonScreen },
};

export const sharingRoutes: RootRoutes = {
  SharedDistributionsStack: { screens: sharedDistributionsStack, header: 'none', rises: true },
};
