import type { NavigatorScreenParams } from '@react-navigation/native';

import type { ShippingAddress } from '@/data/address';
import type { ProfileStatus } from '@/data/profile';
import type { RootRoutes, RouteTable } from '@/shared/routes';

import { AboutScreen } from './about/AboutScreen';
import { AboutWebViewScreen } from './about/AboutWebViewScreen';
import type { AboutWebViewType } from './about/aboutPages';
import { SoftwareLicensesScreen } from './about/SoftwareLicensesScreen';
import { AccountScreen } from './AccountScreen';
import { RibDetailScreen } from './bankDetails/RibDetailScreen';
import { ConnectionDetailScreen } from './connection/ConnectionDetailScreen';
import { DeliveryAddressSettingsDetailScreen } from './delivery/DeliveryAddressSettingsDetailScreen';
import { DeliveryAddressSettingsFormScreen } from './delivery/DeliveryAddressSettingsFormScreen';
import { HelpScreen } from './help/HelpScreen';
import type { PersonalFormProps } from './information/personalForm';
import { PersonalInformationDetailScreen } from './information/PersonalInformationDetailScreen';
import { PersonalInformationFormScreen } from './information/PersonalInformationFormScreen';
import { ProfileHeader } from './ProfileHeader';
import { ProfileScreen } from './ProfileScreen';
import { AccountSettingsScreen } from './settings/AccountSettingsScreen';
import { BiometricScreen } from './settings/BiometricScreen';
import { CommunicationsScreen } from './settings/CommunicationsScreen';

export type AccountStackParams = {
  Account: { fromQuickActions?: string } | undefined;
  Profile: { profileStatus?: ProfileStatus } | undefined;
  PersonalInformationDetail: { profileStatus?: ProfileStatus } | undefined;
  PersonalInformationFormScreen: { personalFormProps: PersonalFormProps };
  AccountSettings: undefined;
  Communications: undefined;
  ConnectionDetail: undefined;
  Biometric: undefined;
  RibDetail: undefined;
  DeliveryAddressSettingsDetail: undefined;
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
        deliveryAddressSettingsFormProps: { shippingAddress?: ShippingAddress };
      };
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
    screen: () => ProfileScreen,
    header: (props) => <ProfileHeader {...props} />,
  },
  PersonalInformationDetail: {
    link: 'profile/informations',
    screen: () => PersonalInformationDetailScreen,
    title: 'personalInformationDetailScreen.title',
    header: (props) => <ProfileHeader {...props} />,
  },
  PersonalInformationFormScreen: { screen: () => PersonalInformationFormScreen },
  AccountSettings: { screen: () => AccountSettingsScreen, title: 'accountSettingsScreen.title' },
  Communications: { screen: () => CommunicationsScreen, title: 'communicationsScreen.title' },
  ConnectionDetail: { screen: () => ConnectionDetailScreen, title: 'connectionDetailScreen.title' },
  Biometric: { screen: () => BiometricScreen, title: 'biometricScreen.title' },
  RibDetail: { screen: () => RibDetailScreen, title: 'ribDetailScreen.title' },
  DeliveryAddressSettingsDetail: {
    screen: () => DeliveryAddressSettingsDetailScreen,
    title: 'deliveryAddressSettings.title',
  },
  About: { screen: () => AboutScreen, title: 'aboutScreen.title' },
  SoftwareLicenses: { screen: () => SoftwareLicensesScreen },
  AboutWebView: { screen: () => AboutWebViewScreen },
  Help: { screen: () => HelpScreen, title: 'helpScreen.helpCenterTitle' },
};

export const accountRoutes: RootRoutes = {
  AccountStack: { screens: accountStack, base: 'Account', header: 'none', rises: true },
  DeliveryAddressSettingsForm: {
    screen: () => DeliveryAddressSettingsFormScreen,
    title: 'deliveryAddressSettings.title',
  },
};
