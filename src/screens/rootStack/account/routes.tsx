import type { NavigatorScreenParams } from '@react-navigation/native';

import type { SchemaType } from '@/graphql/schemaTypes';
import { ComingSoonScreen } from '@/shared/components';
import type { RootRoutes, RouteTable } from '@/shared/routes';

import { AboutScreen } from './about/AboutScreen';
import { AboutWebViewScreen } from './about/AboutWebViewScreen';
import type { AboutWebViewType } from './about/aboutPages';
import { SoftwareLicensesScreen } from './about/SoftwareLicensesScreen';
import { AccountScreen } from './AccountScreen';
import { HelpScreen } from './help/HelpScreen';
import { ProfileHeader } from './ProfileHeader';

export type AccountStackParams = {
  Account: { fromQuickActions?: string } | undefined;
  Profile: undefined;
  PersonalInformationDetail: undefined;
  About: undefined;
  SoftwareLicenses: undefined;
  AboutWebView: { type: AboutWebViewType };
  Help: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AccountStack: NavigatorScreenParams<AccountStackParams> | undefined;
      DeliveryAddressSettingsForm: {
        deliveryAddressSettingsFormProps: { shippingAddress?: SchemaType<'GiftAddress'> };
      };
      RibForm: { fromEditCta?: boolean } | undefined;
    }
  }
}

const accountStack: RouteTable<AccountStackParams> = {
  Account: {
    link: 'account/:fromQuickActions?',
    screen: () => AccountScreen,
    title: 'account.headerTitle',
  },
  Profile: {
    link: 'profile',
    screen: () => ComingSoonScreen,
    title: 'account.profile',
    header: (props) => <ProfileHeader {...props} />,
  },
  PersonalInformationDetail: {
    link: 'profile/informations',
    screen: () => ComingSoonScreen,
    title: 'personalInformationDetailScreen.title',
    header: (props) => <ProfileHeader {...props} />,
  },
  About: { screen: () => AboutScreen, title: 'aboutScreen.title' },
  SoftwareLicenses: { screen: () => SoftwareLicensesScreen },
  AboutWebView: { screen: () => AboutWebViewScreen },
  Help: { screen: () => HelpScreen, title: 'helpScreen.helpCenterTitle' },
};

export const accountRoutes: RootRoutes = {
  AccountStack: { screens: accountStack, base: 'Account', header: 'none', rises: true },
  DeliveryAddressSettingsForm: {
    screen: () => ComingSoonScreen,
    title: 'deliveryAddressSettings.title',
  },
  RibForm: { screen: () => ComingSoonScreen, title: 'ribFormScreen.title' },
};
