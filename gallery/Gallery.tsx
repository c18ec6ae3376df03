import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { useFonts } from 'expo-font';
import { lazy, Suspense, type ComponentType } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { fonts } from '@/assets/fonts';
import { BottomSnackbarManager, SnackbarManager } from '@qirv-uikit/components/overlays';
import { ThemeProvider } from '@tivra-uikit';

const pages: Record<string, () => Promise<{ default: ComponentType }>> = {
  theme: () => import('./pages/theme'),
  newerKit: () => import('./pages/newerKit'),
  newerFields: () => import('./pages/newerFields'),
  olderKit: () => import('./pages/olderKit'),
  olderFields: () => import('./pages/olderFields'),
  art: () => import('./pages/art'),
  shared: () => import('./pages/shared'),
};

const name = location.pathname.split('/')[2] ?? '';
const load = pages[name];
const Page = load && lazy(load);

/** Every part of both kits and all the art, in the browser only: phones never load it. */
export function Gallery() {
  const [ready] = useFonts(fonts);
  if (!ready) return <ActivityIndicator />;
  return (
    <ThemeProvider>
      <SafeAreaProvider>
        <GestureHandlerRootView style={styles.root}>
          <BottomSnackbarManager>
            <SnackbarManager>
              <BottomSheetModalProvider>
                <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
                  <Suspense fallback={<ActivityIndicator />}>
                    {Page ? <Page /> : <Contents />}
                  </Suspense>
                </ScrollView>
              </BottomSheetModalProvider>
            </SnackbarManager>
          </BottomSnackbarManager>
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </ThemeProvider>
  );
}

function Contents() {
  return (
    <View>
      {Object.keys(pages).map((page) => (
        <Text
          key={page}
          role="link"
          onPress={() => location.assign(`/gallery/${page}`)}
          style={styles.link}
        >
          {page}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: '#FFFFFF' },
  page: { padding: 20 },
  link: { paddingVertical: 12, fontSize: 18 },
});
