/*
 * Frames a single screen with a real native stack header, so that gallery pages can show screens
 * and headers as if inside the app. Callers pass the component and its options.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * One navigator definition serves all the stacks; each container keeps its own state.
 */
const Navigator = createNativeStackNavigator();
const Below = () => null;

/**
 * Index 1 starts on "Screen" with "Below" in the history. Without it the stack would open on
 * "Below", the first one declared. The names must match the Navigator.Screen entries.
 */
const initialState = { index: 1, routes: [{ name: 'Below' }, { name: 'Screen' }] };

interface StackProps {
  screen: ComponentType;
  options: NativeStackNavigationOptions;
  height?: number;
}

/** Renders a screen in its own navigator, with another one below it to go back to. */
export function Stack({ screen, options, height = 560 }: StackProps) {
  // The independent tree lets this container sit inside another one, which React Navigation
  // otherwise rejects.
  return (
    <View style={[styles.phone, { height }]}>
      <NavigationIndependentTree>
        <NavigationContainer initialState={initialState}>
          <Navigator.Navigator screenOptions={{ contentStyle: styles.content }}>
            <Navigator.Screen name="Below" component={Below} />
            <Navigator.Screen name="Screen" component={screen} options={options} />
          </Navigator.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </View>
  );
}

const styles = StyleSheet.create({
  phone: { marginHorizontal: -20, borderWidth: 1, borderColor: '#E3E4E8', overflow: 'hidden' },
  content: { backgroundColor: '#FFFFFF' },
});
