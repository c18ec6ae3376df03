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
  description: string;
  /** Lazy, so that only the open page's code runs. */
  getContent: () => ComponentType;
  /** Uses the whole width of a wide window instead of columns. */
  isWide?: boolean;
}

const pages: Record<string, GalleryPage> = {
  theme: {
    title: 'Theme',
    description: 'Colours, type, spacing, corners, shadows',
    getContent: () => ThemePage,
  },
  newerKit: {
    title: 'Newer kit',
    description: 'Buttons, cards, rows, banners, headers, tabs, sheets',
    getContent: () => NewerKitPage,
  },
  newerFields: {
    title: 'Newer fields',
    description: 'Text, numbers, dates, choices, documents',
    getContent: () => NewerFieldsPage,
  },
  olderKit: {
    title: 'Older kit',
    description: 'Text, icons, buttons, links, cards, lists, thumbnails',
    getContent: () => OlderKitPage,
  },
  olderFields: {
    title: 'Older fields',
    description: 'Snackbars, sheets, tabs, text fields, selects, switches',
    getContent: () => OlderFieldsPage,
  },
  shared: {
    title: 'Shared parts',
    description: 'Headers, notices, the keypad, documents, whole pages',
    getContent: () => SharedPage,
  },
  art: {
    title: 'Art',
    description: 'Banners, pictures, animations',
    getContent: () => ArtPage,
    isWide: true,
  },
};

const page = pages[location.pathname.split('/')[2] ?? ''];
const Content = page?.getContent();

/** All components of both kits and all artwork. Only for the browser: phones never load it. */
export function Gallery() {
  const [areFontsLoaded] = useFonts(fonts);
  if (!areFontsLoaded) return <ActivityIndicator />;
  return (
    <ThemeProvider>
      <SafeAreaProvider>
        <GestureHandlerRootView style={styles.root}>
          <BottomSnackbarManager>
            <SnackbarManager>
              <SheetHost>
                <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
                  {page && Content ? (
                    <>
                      <Link
                        type="action"
                        text="Gallery"
                        icon={<Icon svg={chevronLeftIcon} size={20} />}
                        iconPosition="before"
                        alignSelf="flex-start"
                        onPress={() => openPage('')}
                      />
                      <Title aria-level={1} label={page.title} marginTop="spacing200" />
                      <div style={page.isWide ? undefined : columns}>
                        <Content />
                      </div>
                    </>
                  ) : (
                    <PageList />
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

const openPage = (name: string) => location.assign(`/gallery/${name}`);

function PageList() {
  return (
    <View gap="150" maxWidth={480}>
      <Title aria-level={1} label="Gallery" />
      <Text color="neutralForegroundPowerful" marginBottom="spacing100">
        Every part that the screens are made of, in all its states.
      </Text>
      {Object.entries(pages).map(([name, { title, description }]) => (
        <LinkCard
          key={name}
          role="link"
          title={title}
          description={description}
          onPress={() => openPage(name)}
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
