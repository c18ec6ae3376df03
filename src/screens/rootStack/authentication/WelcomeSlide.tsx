import { getFontWeight, useTheme, View } from '@tivra-uikit';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import { CustomTrans } from '@/shared/components';
import { useScreenSpacing } from '@qirv-uikit';

import { fitMessage } from './fitMessage';
import type { welcomeSlides } from './welcomeSlides';

type WelcomeSlideProps = (typeof welcomeSlides)[number];

export function WelcomeSlide({ background, message }: WelcomeSlideProps) {
  const { i18n } = useLocalization();
  const { top } = useSafeAreaInsets();
  const { margin, isLarge } = useScreenSpacing();
  const { colors, fontFamily, fontSize, lineHeight } = useTheme();
  const textStyle = {
    ...getFontWeight(fontFamily.bricolage, 'medium'),
    color: colors.white,
    textAlign: 'center',
    fontSize: fontSize[isLarge ? '1500' : '1250'],
    lineHeight: lineHeight[isLarge ? '1750' : '1500'],
  } as const;

  return (
    <View flex={1}>
      <View style={styles.background}>
        <Image
          source={background}
          contentFit="cover"
          contentPosition="bottom"
          style={StyleSheet.absoluteFill}
        />
      </View>
      <View style={{ paddingTop: top + (isLarge ? 80 : 64), paddingHorizontal: margin }}>
        <CustomTrans
          label={fitMessage(i18n.t(message), isLarge)}
          textStyle={textStyle}
          customTextStyle={getFontWeight(fontFamily.bricolage, 'bold')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A browser would drag the picture away rather than turn the page.
  background: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
