import Animated, { FadeInLeft, ReduceMotion } from 'react-native-reanimated';

import { formatMoney, type Money } from '@/shared/format';
import { Text, useRoomForText, useRowWrap, View } from '@tivra-uikit';

const enter = FadeInLeft.duration(300).reduceMotion(ReduceMotion.System);

interface RemainingBalanceAfterOrderProps {
  label: string;
  remainingAmount: Money;
}

export function RemainingBalanceAfterOrder({
  label,
  remainingAmount,
}: RemainingBalanceAfterOrderProps) {
  return (
    <Animated.View entering={enter}>
      <View
        flexDirection="row"
        flexWrap={useRowWrap()}
        alignItems="center"
        columnGap="200"
        padding="150"
        borderRadius="default"
        backgroundColor="successBackgroundWeak"
      >
        <Text variant="bodyThickSm" color="successForegroundPowerful" {...useRoomForText()}>
          {label}
        </Text>
        <Text
          variant="bodyPlumpMd"
          color="successForegroundPowerful"
          style={{ marginLeft: 'auto' }}
        >
          {formatMoney(remainingAmount)}
        </Text>
      </View>
    </Animated.View>
  );
}
