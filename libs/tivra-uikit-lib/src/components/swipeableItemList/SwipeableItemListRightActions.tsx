import type { StyleProp, ViewStyle } from 'react-native';

import { useTheme, type ColorName } from '../../theme';
import { resolveColor } from '../../utils/resolveColor';
import { Spinner } from '../motion/Spinner';
import { Icon, Text } from '../primitives';
import { SwipeableItemListAction } from './SwipeableItemListAction';

export interface SwipeableAction {
  /** A colour of the theme by name, or any colour value. */
  color: ColorName | (string & {});
  /** An SVG document. */
  icon: string;
  label: string;
  callback: () => void;
  loading?: boolean;
}

export interface SwipeableItemListRightActionsProps {
  /** The first is drawn at the right end. */
  actions: readonly SwipeableAction[];
  /** Each action's share of the row's width. */
  style?: StyleProp<ViewStyle>;
}

/** The actions behind a swiped row. */
export function SwipeableItemListRightActions({
  actions,
  style,
}: SwipeableItemListRightActionsProps) {
  const { colors } = useTheme();
  return actions.map(({ color, icon, label, callback, loading }, index) => (
    <SwipeableItemListAction
      key={label}
      testID={`tivra-purchase-item-swipeable-cta-${index}`}
      callback={callback}
      style={[{ backgroundColor: resolveColor(colors, color) }, style]}
    >
      {loading ? (
        <Spinner size={32} color="white" trackColor="grey200" />
      ) : (
        <Icon svg={icon} size={32} color="white" />
      )}
      <Text
        variant="bodyPlumpSm"
        color="mainBackground"
        marginTop="100"
        textAlign="center"
        numberOfLines={1}
        maxFontSizeMultiplier={1}
      >
        {label}
      </Text>
    </SwipeableItemListAction>
  ));
}
