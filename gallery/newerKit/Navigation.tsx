import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import {
  Button,
  Header,
  HeaderAnimatable,
  Stepper,
  SwipeButton,
  Tabs,
  Text,
  TivraHeaderSubTitle,
  TivraHeaderTitle,
  View,
} from '@tivra-uikit';

import { Section } from '../Section';
import { bell, gift } from './icons';

const Stack = createNativeStackNavigator();
const steps = [0, 1, 2];

function Headers() {
  const [isScrolled, setScrolled] = useState(false);
  return (
    <View gap="200">
      <Header
        divider
        goBackCallback={() => {}}
        centralComponent={<TivraHeaderTitle title="Mes remboursements" withPadding />}
      >
        <TivraHeaderSubTitle subTitle="Année 2027" />
      </Header>
      <View height={140} backgroundColor="decorativePinkBackgroundReverseMid">
        <HeaderAnimatable
          position="absolute"
          options={{ title: 'Enseigne', headerTransparent: isScrolled }}
        />
      </View>
      <Button
        variant="neutralSecondarySmall"
        label="Scroll"
        onPress={() => setScrolled(!isScrolled)}
      />
    </View>
  );
}

function TabsExample({ labels }: { labels: string[] }) {
  const [index, setIndex] = useState(0);
  return <Tabs tabBarLabels={labels} indexFocused={index} onTabPress={setIndex} />;
}

function Steps() {
  const progress = useSharedValue(1);
  return (
    <View gap="200">
      <Stepper data={steps} progress={progress} />
      <View flexDirection="row" gap="100" justifyContent="center">
        {steps.map((step) => (
          <Button
            key={step}
            variant="neutralSecondarySmall"
            label={String(step + 1)}
            onPress={() => progress.set(withTiming(step, { duration: 500 }))}
          />
        ))}
      </View>
    </View>
  );
}

export function Navigation() {
  return (
    <>
      <Section title="Headers">
        <View height={330}>
          <NavigationContainer documentTitle={{ enabled: false }}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Headers" component={Headers} />
            </Stack.Navigator>
          </NavigationContainer>
        </View>
      </Section>
      <Section title="Tabs">
        <View gap="200">
          <TabsExample labels={['Mes cagnottes', 'Historique']} />
          <TabsExample labels={['Online', 'In winkels', 'Voorwaarden']} />
        </View>
      </Section>
      <Section title="Stepper">
        <Steps />
      </Section>
      <Section title="SwipeButton">
        <View flexDirection="row" gap="200">
          <SwipeButton svg={gift} aria-label="Share" />
          <SwipeButton
            svg={bell}
            color="interactiveBackgroundReversePowerful"
            aria-label="Remind me"
          />
        </View>
        <Text variant="captionMd">Behind a swiped row</Text>
      </Section>
    </>
  );
}
