import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { cardExpired } from '@/assets/illustrations/cardExpired';
import { cardExpiresSoon } from '@/assets/illustrations/cardExpiresSoon';
import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { arrowRightIcon, Icon, Text, useScreenSpacing, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

interface FoodCardExpiryNoticeProps {
  /** Set on the card's own screen, which already shows that a card has expired. */
  isFoodScreen?: boolean;
  isExpiredCard: boolean;
  isExpiryDateApproaching: boolean;
}

/** Says that the card expires or has expired, and links to the order of a new one. */
export function FoodCardExpiryNotice({
  isFoodScreen = false,
  isExpiredCard,
  isExpiryDateApproaching,
}: FoodCardExpiryNoticeProps) {
  const { i18n } = useLocalization();
  const { colors, borderRadii, spacing } = useTheme();
  const { isLarge } = useScreenSpacing();
  const navigation = useNavigation();
  if (!isExpiryDateApproaching && (isFoodScreen || !isExpiredCard)) return null;

  const expiringTitle = isLarge
    ? 'cardExpirationApproachingTitle'
    : 'cardExpirationApproachingShortTitle';
  const title = isExpiredCard ? 'cardExpirationTitle' : expiringTitle;
  const description = isExpiredCard
    ? 'cardExpirationDescription'
    : 'cardExpirationApproachingDescription';

  function orderCard() {
    const reason = isExpiredCard ? 'Expired' : 'Renew';
    void track(`orderNewCardWhen${reason}${isFoodScreen ? 'CardScreen' : 'HomePage'}`);
    navigation.navigate('OrderNewCardStack');
  }

  return (
    <Pressable
      role="button"
      onPress={orderCard}
      style={({ pressed }) => [
        styles.notice,
        {
          backgroundColor: isExpiredCard ? colors.orange300 : colors.brandorange,
          borderRadius: borderRadii.radii200,
          paddingRight: spacing.spacing100,
        },
        pressed && styles.pressed,
      ]}
    >
      <SvgXml xml={isExpiredCard ? cardExpired : cardExpiresSoon} />
      <View flex={1} marginLeft="spacing50" marginVertical="spacing150">
        <Text variant="headingXS" weight="bold" color="grey900">
          {i18n.t(`foodCardNotice.${title}`)}
        </Text>
        <Text variant="bodyS1" weight="medium" color="grey900">
          {i18n.t(`foodCardNotice.${description}`)}
        </Text>
      </View>
      {isLarge && <Icon svg={arrowRightIcon} size={24} color={colors.grey900} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  pressed: { opacity: 0.75 },
});
