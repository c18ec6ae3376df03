import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization/LocalizationContext';
import { CustomTrans } from '@/shared/components/CustomTrans';
import { useScreenSpacing } from '@qirv-uikit/components/primitives/useScreenSpacing';
import { View } from '@tivra-uikit/components/primitives/View';
import { useTheme } from '@tivra-uikit/theme/useTheme';
import { getFontWeight } from '@tivra-uikit/utils/fonts';

import { fitMessage } from './fitMessage';
import type { welcomeSlides } from './welcomeSlides';

type WelcomeSlideProps = (typeof welcomeSlides)[number] & { coveredHeight: number };

/** The pictures' size; `top` and `bottom` are the heights of plain background at either end. */
const picture = { width: 390, height: 844, top: 305, bottom: 204 };

export function WelcomeSlide({ background, color, message, coveredHeight }: WelcomeSlideProps) {
  const [textBottom, setTextBottom] = useState(0);
  const { i18n } = useLocalization();
  const { top } = useSafeAreaInsets();
  const { margin, isLarge } = useScreenSpacing();
  const { colors, fontFamily, fontSize, lineHeight } = useTheme();
  const { width, height } = useWindowDimensions();
  const scale = Math.max(width / picture.width, height / picture.height);
  const maxLift = height - (picture.height - picture.top) * scale - textBottom;
  // On short screens the card may cover a part of the picture, but the text must not.
  const lift = Math.min(Math.max(0, coveredHeight - picture.bottom * scale), maxLift);
  const textStyle = {
    ...getFontWeight(fontFamily.bricolage, 'medium'),
    color: colors.white,
    textAlign: 'center',
    fontSize: fontSize[isLarge ? '1500' : '1250'],
    lineHeight: lineHeight[isLarge ? '1750' : '1500'],
  } as const;

  return (
    <View flex={1} style={{ backgroundColor: color }}>
      <View style={[styles.background, { top: -lift, bottom: lift }]}>
        <Image
          source={background}
          contentFit="cover"
          contentPosition="bottom"
          style={StyleSheet.absoluteFill}
        />
      </View>
      <View
        onLayout={({ nativeEvent }) => setTextBottom(nativeEvent.layout.height)}
        style={{
          paddingTop: top + (isLarge ? 80 : 56),
          paddingBottom: 8,
          paddingHorizontal: margin,
        }}
      >
        <CustomTrans
          role="heading"
          aria-level={1}
          label={fitMessage(i18n.t(message), isLarge)}
          textStyle={textStyle}
          // Already large, and the picture begins right below.
          maxFontSizeMultiplier={1.3}
          customTextStyle={getFontWeight(fontFamily.bricolage, 'bold')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Otherwise browsers drag the image instead of swiping the carousel.
  background: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
