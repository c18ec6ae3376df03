import { LinearGradient } from 'expo-linear-gradient';
import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { arrowRightIcon } from '../../icons';
import { GRADIENT_REACH } from '../../system';
import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { HighlightedIconContainer, Icon } from '../icon';
import { Text, View } from '../primitives';
import { BaseCard, type BaseCardProps } from './BaseCard';
import { PROMOTE_CARD_ART, type PROMOTE_CARD_TYPE } from './promoteCardArt';

export interface PromoteCardProps extends BaseCardProps {
  type: PROMOTE_CARD_TYPE;
  content?: ReactNode;
  ctaLabel?: string;
  /** Attached below the card, sharing its outline. */
  bottomContent?: ReactNode;
  greyBackground?: boolean;
}

export const PromoteCard = memo(function PromoteCard({
  type,
  content,
  ctaLabel,
  bottomContent,
  greyBackground = false,
  ...rest
}: PromoteCardProps) {
  const { borders, colors, radii, spacing } = useTheme();
  const { svg, right, bottom, linearGradientColors } = PROMOTE_CARD_ART[type];
  const corner = bottomContent ? 'radii0' : 'radii100';
  return (
    <>
      <BaseCard
        variant="promoteCard"
        borderRadius="radii100"
        testID={testId('promote-card-touchable')}
        {...rest}
        borderWidth={borders.borderRegular}
        borderColor="grey300"
        borderBottomLeftRadius={corner}
        borderBottomRightRadius={corner}
        overflow="hidden"
      >
        <LinearGradient
          colors={
            greyBackground ? [colors.white, `${colors.greyGradient100}20`] : linearGradientColors
          }
          start={{ x: 0, y: 0 }}
          end={{ x: GRADIENT_REACH, y: 0 }}
          style={[
            styles.fill,
            {
              borderRadius: radii.radii100,
              borderBottomLeftRadius: radii[corner],
              borderBottomRightRadius: radii[corner],
            },
          ]}
        />
        <View position="absolute" right={right} bottom={bottom}>
          <SvgXml xml={svg} />
        </View>
        <View marginTop="spacing250" marginLeft="spacing200" marginRight="spacing800">
          {content}
        </View>
        {!!ctaLabel && (
          <View
            position="absolute"
            left={spacing.spacing200}
            bottom={spacing.spacing250}
            flexDirection="row"
            alignItems="center"
          >
            <Text variant="bodyM2" weight="medium" color="grey800" marginRight="spacing100">
              {ctaLabel}
            </Text>
            <HighlightedIconContainer
              size={20}
              noBorder
              style={[styles.halo, { backgroundColor: colors.grey800 }]}
            >
              <Icon svg={arrowRightIcon} size={16} color={colors.white} />
            </HighlightedIconContainer>
          </View>
        )}
      </BaseCard>
      {bottomContent && (
        <View
          borderWidth={1}
          borderTopWidth={0}
          borderColor="grey300"
          borderBottomLeftRadius="radii100"
          borderBottomRightRadius="radii100"
          backgroundColor="grey100"
        >
          {bottomContent}
        </View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  halo: { borderRadius: 50 },
});
