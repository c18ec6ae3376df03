import { memo, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { Accordion } from '../accordion';
import { Text, View } from '../primitives';
import { BaseCard, type BaseCardProps } from './BaseCard';

export interface PaymentCardProps extends BaseCardProps {
  /** Whether it starts open. */
  collapse?: boolean;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  secondaryTitle?: string;
  amount?: string;
  sectionsTitle?: readonly string[];
  /** Matched to `sectionsTitle` by position. */
  sectionsContent?: readonly string[];
}

/** Payment amount that expands to show its details. */
export const PaymentCard = memo(function PaymentCard({
  collapse = false,
  title = '',
  titleStyle,
  secondaryTitle,
  amount,
  sectionsTitle = [],
  sectionsContent = [],
  style,
  ...rest
}: PaymentCardProps) {
  const { spacing } = useTheme();
  const [isFlipped, setIsFlipped] = useState(collapse);
  return (
    <BaseCard
      variant="paymentCard"
      testID={testId('service-card-touchable')}
      // The accordion header is the accessible button; the card only enlarges the touch target.
      role="none"
      tabIndex={-1}
      accessible={false}
      onPress={() => setIsFlipped(!isFlipped)}
      {...rest}
    >
      <Accordion
        collapse={isFlipped}
        label={title}
        labelStyle={titleStyle}
        secondaryLabel={secondaryTitle}
        rightComponent={
          <Text variant="headingM" weight="bold">
            {amount}
          </Text>
        }
        headerStyle={{ paddingRight: spacing.spacing100 }}
        style={style}
      >
        <View
          paddingHorizontal="spacing200"
          paddingTop="spacing150"
          backgroundColor="mainBackground"
        >
          {sectionsTitle.map((sectionTitle, index) => (
            <View key={index} paddingBottom="spacing200" backgroundColor="mainBackground">
              <Text variant="bodyS2" color="grey600">
                {sectionTitle}
              </Text>
              <Text variant="bodyM2" marginTop="spacing25">
                {sectionsContent[index] ?? ''}
              </Text>
            </View>
          ))}
        </View>
      </Accordion>
    </BaseCard>
  );
});
