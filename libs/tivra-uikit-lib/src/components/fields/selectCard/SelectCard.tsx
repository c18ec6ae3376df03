import { useContext, type ReactElement, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { testIdPrefix } from '../../../testIdPrefix';
import { useTheme, type ColorName } from '../../../theme';
import { Card } from '../../card/Card';
import { controlKeys } from '../controlKeys';
import { RadioControllerContext } from '../radio/RadioControllerContext';
import { ORIENTATION_CARD } from './cardKinds';
import { SelectCardContext } from './SelectCardContext';
import { SelectCardLayout } from './SelectCardLayout';

export interface SelectCardProps {
  onChange: () => void;
  isSelected?: boolean;
  isDisabled?: boolean;
  orientation?: ORIENTATION_CARD;
  IllustrationComponent?: ReactElement;
  ControlComponent?: ReactElement;
  HighlightComponent?: ReactElement;
  children?: ReactNode;
  cardStyle?: StyleProp<ViewStyle>;
}

/** Selectable card. A press anywhere on it calls `onChange`. */
export function SelectCard({
  onChange,
  isSelected = false,
  isDisabled = false,
  orientation = ORIENTATION_CARD.PORTRAIT,
  cardStyle,
  ...content
}: SelectCardProps) {
  const { colors, spacing } = useTheme();
  const group = useContext(RadioControllerContext);
  const cardColors = getCardColors(isSelected, isDisabled);
  return (
    <SelectCardContext value={{ onChange, isSelected, isDisabled, orientation }}>
      <Card
        variant="selectCard"
        testID={`${testIdPrefix}select-card`}
        role="checkbox"
        aria-checked={isSelected}
        aria-disabled={isDisabled}
        {...controlKeys}
        disabled={isDisabled}
        width={orientation === ORIENTATION_CARD.PORTRAIT ? 240 : '100%'}
        {...(cardColors.border && { borderColor: cardColors.border })}
        contentContainerStyle={{
          padding: spacing['200'],
          backgroundColor: colors[cardColors.fill],
        }}
        style={cardStyle}
        onPress={() => {
          onChange();
          group.setValue(!isSelected);
        }}
      >
        <SelectCardLayout orientation={orientation} {...content} />
      </Card>
    </SelectCardContext>
  );
}

function getCardColors(
  isSelected: boolean,
  isDisabled: boolean,
): { border?: ColorName; fill: ColorName } {
  if (isDisabled) return { border: 'neutralOutlineLow', fill: 'neutralBackgroundWeak' };
  if (!isSelected) return { fill: 'neutralBackgroundBase' };
  return { border: 'interactiveBackgroundReverseBalanced', fill: 'interactiveBackgroundMinor' };
}
