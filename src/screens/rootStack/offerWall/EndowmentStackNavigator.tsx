import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { system } from '@/platform/system';
import { DefaultTivraHeader } from '@/shared/headers';
import type { EndowmentStackParams } from '@/shared/routes';
import { HeaderAnimatable } from '@tivra-uikit/components/header';

import { ShopScreenV2 } from './shop/ShopScreenV2';
import { OfferWallScreen } from './OfferWallScreen';

const Stack = createNativeStackNavigator<EndowmentStackParams>();

/** One wallet's shops. */
export function EndowmentStackNavigator() {
  return (
    <Stack.Navigator initialRouteName="OfferWall">
      <Stack.Screen
        name="OfferWall"
        component={OfferWallScreen}
        options={{ header: (props) => <DefaultTivraHeader {...props} /> }}
      />
      <Stack.Screen
        name="Shop"
        component={ShopScreenV2}
        options={{
          animation: system.os === 'ios' ? 'default' : 'none',
          title: '',
          header: ({ options }) => (
            <HeaderAnimatable options={options} position="absolute" shouldKeepBackIconColor />
          ),
        }}
      />
    </Stack.Navigator>
  );
}
