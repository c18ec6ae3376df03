import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Tabs, TabView } from '@qirv-uikit';
import { Section } from '../Section';

const routes = [
  { key: 'active', title: 'Actives' },
  { key: 'gifts', title: 'Cadeaubonnen' },
  { key: 'archived', title: 'Archived' },
  { key: 'multi', title: 'Multi-enseignes' },
  { key: 'all', title: 'Toutes les cartes' },
];

export function TabPages() {
  const [index, setIndex] = useState(0);
  const [twoTabIndex, setTwoTabIndex] = useState(0);
  return (
    <Section title="Tabs">
      <View style={styles.view}>
        <TabView
          navigationState={{ index, routes }}
          swipeEnabled={false}
          onIndexChange={setIndex}
          renderScene={({ route }) => (
            <ScrollView tabIndex={0}>
              {[1, 2, 3, 4, 5, 6].map((line) => (
                <Text key={line} style={styles.page}>
                  {route.title} {line}
                </Text>
              ))}
            </ScrollView>
          )}
          renderTabBar={({ navigationState, jumpTo }) => (
            <Tabs
              badge
              items={navigationState.routes}
              keyExtractor={({ key }) => key}
              nameExtractor={({ title }) => title}
              selectedItem={routes[navigationState.index]?.key ?? ''}
              onItemPressed={jumpTo}
              style={styles.strip}
              separatorStyle={styles.hidden}
            />
          )}
        />
      </View>
      <View style={styles.view}>
        <TabView
          isTabViewWithTwoRouteOnly
          navigationState={{ index: twoTabIndex, routes: routes.slice(0, 2) }}
          onIndexChange={setTwoTabIndex}
          renderScene={({ route }) => (
            <ScrollView tabIndex={0}>
              <Text style={styles.page}>{route.title}</Text>
            </ScrollView>
          )}
        />
      </View>
      <Tabs
        items={routes}
        keyExtractor={({ key }) => key}
        nameExtractor={({ title }) => title}
        selectedItem={routes[index]?.key ?? ''}
        onItemPressed={(_key, pressed) => setIndex(pressed)}
        style={styles.strip}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  view: { height: 140 },
  strip: { backgroundColor: 'transparent' },
  hidden: { height: 0 },
  page: { padding: 16, fontFamily: 'Inter-Regular', fontSize: 16 },
});
