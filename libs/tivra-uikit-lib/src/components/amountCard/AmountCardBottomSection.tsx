import { type ReactNode, useContext } from 'react';

import { ControlLabelsContext } from '../../ControlLabelsContext';
import { DotsHorizontal } from '../../icons';
import { testIdPrefix } from '../../testIdPrefix';
import { useTheme } from '../../theme';
import { PopOver, PopOverProvider } from '../popOver';
import { SVGSkia, Text, View } from '../primitives';
import { AmountCardQuickActions, type QuickAction } from './AmountCardQuickActions';

const testId = `${testIdPrefix}amount-card-bottomSection`;

interface AmountCardBottomSectionProps {
  label?: string;
  labelComponent?: ReactNode;
  quickActions?: readonly QuickAction[];
  onQuickActionPress?: () => void;
}

export function AmountCardBottomSection({
  label,
  labelComponent,
  quickActions,
  onQuickActionPress,
}: AmountCardBottomSectionProps) {
  const { spacing } = useTheme();
  const { more } = useContext(ControlLabelsContext);
  return (
    <View
      testID={testId}
      flexDirection="row"
      alignItems="center"
      borderTopWidth={1}
      borderColor="neutralOutlineLow"
      paddingVertical="100"
      paddingHorizontal="200"
    >
      {labelComponent || (
        <Text
          testID={`${testId}-label`}
          variant="bodyPlumpSm"
          color="neutralForegroundPowerful"
          flex={1}
        >
          {label}
        </Text>
      )}
      {quickActions && quickActions.length > 0 && (
        <PopOverProvider>
          <PopOver
            aria-label={more}
            width={296}
            verticalOffset={spacing['150']}
            horizontalOffset={spacing['200']}
            onPopOverOpen={onQuickActionPress}
            content={<AmountCardQuickActions quickActions={quickActions} />}
          >
            <SVGSkia testID={`${testId}-quick-actions`} svg={DotsHorizontal} size={24} />
          </PopOver>
        </PopOverProvider>
      )}
    </View>
  );
}
