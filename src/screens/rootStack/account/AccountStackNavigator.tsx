import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useLocalization } from '@/core/localization';
import { useProfileHandlerInfos } from '@/data/profile';
import { ComingSoonScreen } from '@/screens/rootStack/comingSoon/ComingSoonScreen';
import { DefaultTivraHeader, type StackHeaderProps } from '@/shared/headers';
import type { AccountStackParams } from '@/shared/routes';

import { AboutScreen } from './about/AboutScreen';
import { AboutWebViewScreen } from './about/AboutWebViewScreen';
import { SoftwareLicensesScreen } from './about/SoftwareLicensesScreen';
import { AccountScreen } from './AccountScreen';
import { HeaderProfileBadge } from './HeaderProfileBadge';
import { HelpScreen } from './help/HelpScreen';

const Stack = createNativeStackNavigator<AccountStackParams>();

export function AccountStackNavigator() {
  const { i18n } = useLocalization();
  const { profileStatus } = useProfileHandlerInfos().profileHandlerInfos;
  const profileHeader = (props: StackHeaderProps) => (
    <DefaultTivraHeader
      {...props}
      subTitleComponent={<HeaderProfileBadge status={profileStatus} />}
    />
  );
  return (
    <Stack.Navigator screenOptions={{ header: (props) => <DefaultTivraHeader {...props} /> }}>
      <Stack.Screen
        name="Account"
        component={AccountScreen}
        options={{ headerTitle: i18n.t('account.headerTitle') }}
      />
      <Stack.Screen
        name="Profile"
        component={ComingSoonScreen}
        options={{ headerTitle: i18n.t('account.profile'), header: profileHeader }}
      />
      <Stack.Screen
        name="PersonalInformationDetail"
        component={ComingSoonScreen}
        options={{
          headerTitle: i18n.t('personalInformationDetailScreen.title'),
          header: profileHeader,
        }}
      />
      <Stack.Screen
        name="About"
        getComponent={() => AboutScreen}
        options={{ headerTitle: i18n.t('aboutScreen.title') }}
      />
      <Stack.Screen name="SoftwareLicenses" getComponent={() => SoftwareLicensesScreen} />
      <Stack.Screen name="AboutWebView" getComponent={() => AboutWebViewScreen} />
      <Stack.Screen
        name="Help"
        getComponent={() => HelpScreen}
        options={{ headerTitle: i18n.t('helpScreen.helpCenterTitle') }}
      />
    </Stack.Navigator>
  );
}
