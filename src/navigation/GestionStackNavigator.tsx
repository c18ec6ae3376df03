import type { NavigatorScreenParams, ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useLocalization } from '@/core/localization';
import { requestSteps, type RequestStepsParams } from '@/screens/rootStack/grantRequest/routes';
import { grantScreens, type GrantScreensParams } from '@/screens/rootStack/grants/routes';
import { getStackProps, renderRoutes, type RootRoutes } from '@/shared/routes';
import { getFontFamily } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      GestionStack: NavigatorScreenParams<GrantScreensParams & RequestStepsParams>;
    }
  }
}

const screens = { ...grantScreens, ...requestSteps };

const Stack = createNativeStackNavigator<ParamListBase>();

function GestionStackNavigator() {
  const { i18n } = useLocalization();
  const { colors, fontSize, lineHeight } = useTheme();
  const headerTitleStyle = {
    ...getFontFamily('Inter', 'bold'),
    fontSize: fontSize[1125],
    lineHeight: lineHeight[1500],
    color: colors.grey800,
  };
  return (
    <Stack.Navigator {...getStackProps()} screenOptions={{ headerTitleStyle }}>
      {renderRoutes(Stack, screens, i18n)}
    </Stack.Navigator>
  );
}

/** Grants and the grant request flow share one stack because they navigate to each other. */
export const gestionRoutes: RootRoutes = {
  GestionStack: { screens, navigator: () => GestionStackNavigator, header: 'none' },
};
