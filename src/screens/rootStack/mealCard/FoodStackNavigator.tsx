import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';

import { useLocalization } from '@/core/localization';
import { withScreenBoundary } from '@/shared/failure';
import { useScreenSpacing } from '@qirv-uikit';
import { Tabs, View } from '@tivra-uikit';

import { foodStack } from './foodStack';

const Tab = createBottomTabNavigator();

/** Tabs for the meal card and its transactions. Going back leaves both. */
export function FoodStackNavigator() {
  const { i18n } = useLocalization();
  return (
    <Tab.Navigator
      backBehavior="none"
      screenOptions={{ headerShown: false, tabBarPosition: 'top' }}
      screenLayout={withScreenBoundary}
      tabBar={(props) => <TopTabs {...props} />}
    >
      {Object.entries(foodStack).map(([name, { screen, title }]) => (
        <Tab.Screen
          key={name}
          name={name}
          getComponent={screen}
          options={{ title: i18n.t(title) }}
        />
      ))}
    </Tab.Navigator>
  );
}

function TopTabs({ state, descriptors, navigation }: BottomTabBarProps) {
  const { margin } = useScreenSpacing();
  return (
    <View backgroundColor="neutralBackgroundBase" style={{ padding: margin, paddingBottom: 8 }}>
      <Tabs
        tabBarLabels={state.routes.map(({ key, name }) => descriptors[key]?.options.title ?? name)}
        indexFocused={state.index}
        onTabPress={(index) => {
          const route = state.routes[index];
          if (route) navigation.navigate(route.name);
        }}
      />
    </View>
  );
}
