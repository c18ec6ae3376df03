import Animated from 'react-native-reanimated';

import type { ColorName } from '../../../theme';
import { useTransition } from '../../motion/useTransition';
import { Icon } from '../../primitives/Icon';
import { View } from '../../primitives/View';
import { chevronDownIcon } from '../icons';

interface ChevronButtonProps {
  isOpen: boolean;
  isSmall: boolean;
  backgroundColor: ColorName;
  color: ColorName;
}

export function ChevronButton({ isOpen, isSmall, backgroundColor, color }: ChevronButtonProps) {
  const turn = useTransition(200, 'transform');
  return (
    <View
      marginLeft="100"
      borderRadius="buttonSmall"
      paddingVertical="100"
      paddingHorizontal={isSmall ? '0' : '100'}
      backgroundColor={isSmall ? undefined : backgroundColor}
    >
      <Animated.View style={[turn, { transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }]}>
        <Icon svg={chevronDownIcon} size={16} color={color} />
      </Animated.View>
    </View>
  );
}
