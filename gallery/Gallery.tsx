import { useFonts } from 'expo-font';
import type { ComponentType } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { fonts } from '@/assets/fonts';
import {
  BottomSnackbarManager,
  chevronLeftIcon,
  Link,
  SnackbarManager,
  Text,
  Title,
} from '@qirv-uikit';
import { Icon, LinkCard, SheetHost, ThemeProvider, View } from '@tivra-uikit';

import { ArtPage } from './pages/art';
import { NewerFieldsPage } from './pages/newerFields';
import { NewerKitPage } from './pages/newerKit';
import { OlderFieldsPage } from './pages/olderFields';
import { OlderKitPage } from './pages/olderKit';
import { SharedPage } from './pages/shared';
import { ThemePage } from './pages/theme';

interface GalleryPage {
  title: string;
  holds: string;
  /** Lazy, so that only the open page's code runs. */
  parts: () => ComponentType;
  /** Uses the whole width of a wide window instead of columns. */
  isWide?: boolean;
}

const pages: Record<string, GalleryPage> = {
  theme: {
    title: 'Theme',
    holds: 'Colours, type, spacing, corners, shadows',
    parts: () => ThemePage,
  },
  newerKit: {
    title: 'Newer kit',
    holds: 'Buttons, cards, rows, banners, headers, tabs, sheets',
    parts: () => NewerKitPage,
  },
  newerFields: {
    title: 'Newer fields',
    holds: 'Text, numbers, dates, choices, documents',
    parts: () => NewerFieldsPage,
  },
  olderKit: {
    title: 'Older kit',
    holds: 'Text, icons, buttons, links, cards, lists, thumbnails',
    parts: () => OlderKitPage,
  },
  olderFields: {
    title: 'Older fields',
    holds: 'Snackbars, sheets, tabs, text fields, selects, switches',
    parts: () => OlderFieldsPage,
  },
  shared: {
    title: 'Shared parts',
    holds: 'Headers, notices, the keypad, documents, whole pages',
    parts: () => SharedPage,
  },
  art: {
    title: 'Art',
    holds: 'Banners, pictures, animations',
    parts: () => ArtPage,
    isWide: true,
  },
};

const page = pages[location.pathname.split('/')[2] ?? ''];
const Parts = page?.parts();

/** All components of both kits and all artwork. Only for the browser: phones never load it. */
export function Gallery() {
  const [ready] = useFonts(fonts);
  if (!ready) return <ActivityIndicator />;
  return (
    <ThemeProvider>
      <SafeAreaProvider>
        <GestureHandlerRootView style={styles.root}>
          <BottomSnackbarManager>
            <SnackbarManager>
              <SheetHost>
                <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
                  {page && Parts ? (
                    <>
                      <Link
                        type="action"
                        text="Gallery"
                        icon={<Icon svg={chevronLeftIcon} size={20} />}
                        iconPosition="before"
                        alignSelf="flex-start"
                        onPress={() => open('')}
                      />
                      <Title aria-level={1} label={page.title} marginTop="spacing200" />
                      <div style={page.isWide ? undefined : columns}>
                        <Parts />
                      </div>
                    </>
                  ) : (
                    <Contents />
                  )}
                </ScrollView>
              </SheetHost>
            </SnackbarManager>
          </BottomSnackbarManager>
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </ThemeProvider>
  );
}

const open = (name: string) => location.assign(`/gallery/${name}`);

function Contents() {
  return (
    <View gap="150" maxWidth={480}>
      <Title aria-level={1} label="Gallery" />
      <Text color="neutralForegroundPowerful" marginBottom="spacing100">
        Every part that the screens are made of, in all its states.
      </Text>
      {Object.entries(pages).map(([name, { title, holds }]) => (
        <LinkCard
          key={name}
          role="link"
          title={title}
          description={holds}
          onPress={() => open(name)}
        />
      ))}
    </View>
  );
}

/** In a wide window, the components are laid out in columns as wide as a phone. */
const columns = window.innerWidth > 780 ? { columnWidth: 350, columnGap: 40 } : undefined;

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: '#FFFFFF' },
  page: { padding: 20 },
});
