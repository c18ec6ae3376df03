import { StatusBar } from 'expo-status-bar';
import { useRef } from 'react';
import { ScrollView, StyleSheet, type ViewInstance } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SvgXml } from 'react-native-svg';

import { newVersion } from '@/assets/illustrations/newVersion';
import { closeApp } from '@/platform/closeApp';
import { links } from '@/platform/links';
import { system } from '@/platform/system';
import { showAlert } from '@/platform/systemAlert';
import { Button, getFontFamily, Text, useScreenSpacing } from '@qirv-uikit';
import { useModalKeys, useTheme } from '@tivra-uikit';

import { config } from '../../config';
import { useLocalization } from '../../localization';

const storeUrl = system.os === 'ios' ? config.appStoreUrl : config.googlePlayUrl;

export function UpdatePage() {
  const { i18n } = useLocalization();
  const { colors, fontFamily } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { margin } = useScreenSpacing();
  const page = useRef<ViewInstance>(null);
  useModalKeys(page, closeApp, () => undefined);

  const update = async () => {
    try {
      await links.open(storeUrl);
      closeApp();
    } catch (error) {
      console.warn('The store could not be opened: ', error);
      showAlert(i18n.t('common.error.generic'));
    }
  };

  return (
    <Animated.View
      ref={page}
      role="dialog"
      aria-modal
      aria-label={i18n.t('forceUpdate.title')}
      testID="tivra-update-version-screen"
      entering={FadeIn.duration(250)}
      style={[
        styles.page,
        {
          backgroundColor: colors.neutralBackgroundBase,
          paddingTop: top,
          paddingBottom: bottom + margin,
          paddingHorizontal: margin,
        },
      ]}
    >
      <StatusBar style="dark" animated />
      <ScrollView contentContainerStyle={styles.message} alwaysBounceVertical={false}>
        <SvgXml xml={newVersion} />
        <Text
          role="heading"
          aria-level={1}
          variant="headingL"
          color="grey800"
          textAlign="center"
          marginTop="spacing300"
          {...getFontFamily(fontFamily.bricolage, 'bold')}
        >
          {i18n.t('forceUpdate.title')}
        </Text>
        <Text variant="bodyS1" color="grey800" textAlign="center" marginTop="spacing150">
          {i18n.t('forceUpdate.message1')}
        </Text>
        <Text variant="bodyS1" color="grey800" textAlign="center" marginTop="spacing50">
          {i18n.t('forceUpdate.message2')}
        </Text>
      </ScrollView>
      <Button
        testID="tivra-update-version-cta"
        label={i18n.t('forceUpdate.button')}
        onPress={() => void update()}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24 },
});
