import type { ReactNode } from 'react';
import {
  Image,
  StyleSheet,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { GradientText } from '../link/GradientText';
import { getFontFamily, Text, View } from '../primitives';
import { BaseCard } from './BaseCard';

const TITLE_LENGTH = 25;

const shortenTitle = (title: string) =>
  title.length < TITLE_LENGTH ? title : `${title.slice(0, TITLE_LENGTH)}...`;

export interface ServiceCardProps {
  title: string;
  body?: string;
  headingTitle?: string;
  headingTitleGradientColors?: readonly string[];
  imageSource?: ImageSourcePropType;
  /** Rendered behind `imageSource`; ignored without it. */
  imageSourceBackground?: ImageSourcePropType;
  footerComponent?: ReactNode;
  /** Has no effect. */
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export function ServiceCard({
  title,
  body,
  headingTitle,
  headingTitleGradientColors = ['#BE2424', '#E84545', '#F0665F'],
  imageSource,
  imageSourceBackground,
  footerComponent,
  onPress,
}: ServiceCardProps) {
  const { fontFamily, fontSize, lineHeight, spacing } = useTheme();
  return (
    <BaseCard variant="serviceCard" testID={testId('service-card-touchable')} onPress={onPress}>
      {imageSource && (
        <View position="absolute" right={0} top={0}>
          {imageSourceBackground && (
            <Image source={imageSourceBackground} style={styles.backdrop} />
          )}
          <Image
            source={imageSource}
            style={{ position: 'absolute', right: spacing.spacing200, top: spacing.spacing100 }}
          />
        </View>
      )}
      <View>
        {!!headingTitle && (
          <View maxWidth={160} minHeight={24} justifyContent="center" marginBottom="spacing300">
            <GradientText
              colors={headingTitleGradientColors}
              textTransform="uppercase"
              numberOfLines={1}
              ellipsizeMode="tail"
              fontSize={fontSize.fontSize75}
              lineHeight={lineHeight.lineHeight50}
              {...getFontFamily(fontFamily.robotoCondensed, 'bold')}
            >
              {headingTitle}
            </GradientText>
          </View>
        )}
        <Text
          variant="bodyM1"
          weight="bold"
          numberOfLines={1}
          marginTop={headingTitle ? undefined : 'spacing100'}
          marginBottom="spacing100"
        >
          {shortenTitle(title)}
        </Text>
        <Text variant="bodyS1" numberOfLines={3} color="grey600" marginRight="spacing250">
          {body}
        </Text>
      </View>
      <View flexDirection="row" alignSelf="flex-end">
        {footerComponent}
      </View>
    </BaseCard>
  );
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', right: 0, top: 0 },
});
