import { useNavigation } from '@react-navigation/native';
import type { ReactElement, Ref } from 'react';
import {
  ScrollView,
  StyleSheet,
  type RefreshControlProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Animation, Assets, type AnimationHandle } from '@/assets';
import { useLocalization } from '@/core/localization';
import { Button, getFontFamily, Text, useScreenSpacing, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { useHiddenHeader } from '../../headers/useHiddenHeader';
import { usePageFooter } from '../../hooks/usePageFooter';

export const ErrorTypeAnimation = {
  GENERIC_ANIMATION: 'GENERIC_ANIMATION',
  MAINTENANCE_ANIMATION: 'MAINTENANCE_ANIMATION',
  INTERNET_ANIMATION: 'INTERNET_ANIMATION',
} as const;
export type ErrorTypeAnimation = keyof typeof ErrorTypeAnimation;

const animations = {
  GENERIC_ANIMATION: Assets.ERROR,
  MAINTENANCE_ANIMATION: Assets.PLOT,
  INTERNET_ANIMATION: Assets.CONNECTION,
};

export interface GenericErrorComponentProps {
  title?: string;
  temp_boldContent?: string;
  content?: string;
  buttonLabel?: string;
  noCTA?: boolean;
  /** Goes back by default. */
  onPress?: () => void;
  errorTypeAnimation?: ErrorTypeAnimation;
  refreshControl?: ReactElement<RefreshControlProps>;
  style?: StyleProp<ViewStyle>;
  animationRef?: Ref<AnimationHandle>;
}

/** Replaces a whole screen that can't show its content, header included. */
export function GenericErrorComponent({
  title,
  temp_boldContent,
  content,
  buttonLabel,
  noCTA = false,
  onPress,
  errorTypeAnimation = 'GENERIC_ANIMATION',
  refreshControl,
  style,
  animationRef,
}: GenericErrorComponentProps) {
  const { i18n } = useLocalization();
  const { fontFamily } = useTheme();
  const { margin } = useScreenSpacing();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const onFooterLayout = usePageFooter();
  useHiddenHeader();

  return (
    <View
      testID="tivra-generic-error"
      flex={1}
      backgroundColor="white"
      style={{ paddingBottom: bottom }}
    >
      <ScrollView
        refreshControl={refreshControl}
        contentContainerStyle={[styles.content, { paddingHorizontal: margin }, style]}
      >
        <Animation
          ref={animationRef}
          source={animations[errorTypeAnimation]}
          style={styles.animation}
        />
        <Text
          role="heading"
          aria-level={1}
          variant="headingL"
          textAlign="center"
          marginTop="spacing300"
          {...getFontFamily(fontFamily.bricolage, 'bold')}
        >
          {title ?? i18n.t('genericErrorScreen.title')}
        </Text>
        {temp_boldContent && (
          <Text
            variant="bodyM1"
            weight="bold"
            textAlign="center"
            marginTop="spacing200"
            marginBottom="spacing100"
          >
            {temp_boldContent}
          </Text>
        )}
        <Text
          role="alert"
          variant="bodyM1"
          textAlign="center"
          marginTop={temp_boldContent ? undefined : 'spacing200'}
        >
          {content ?? i18n.t('genericErrorScreen.content')}
        </Text>
      </ScrollView>
      {!noCTA && (
        <View
          onLayout={onFooterLayout}
          paddingBottom="spacing300"
          style={{ paddingHorizontal: margin }}
        >
          <Button
            testID="tivra-purchase-error-primary-cta"
            label={buttonLabel ?? i18n.t('genericErrorScreen.goBackButtonLabel')}
            onPress={onPress ?? navigation.goBack}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 24,
  },
  animation: { width: '100%', height: 100 },
});
