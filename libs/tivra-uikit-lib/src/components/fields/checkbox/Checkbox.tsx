import { testIdPrefix } from '../../../testIdPrefix';
import type { ColorName } from '../../../theme';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { BaseControl, type BaseControlProps } from '../BaseControl';
import { CheckboxMark } from './CheckboxMark';
import { useOptimisticState } from './useOptimisticState';

export interface CheckboxProps extends Omit<BaseControlProps, 'onPress' | 'children'> {
  checked?: boolean;
  /** Partly ticked. */
  indeterminate?: boolean;
  error?: boolean;
  disabled?: boolean;
  /** If omitted, pass an `aria-label`. */
  label?: string;
  description?: string;
  onChange: () => void;
  iconColor?: ColorName;
  color?: ColorName;
}

export function Checkbox({
  checked = false,
  indeterminate = false,
  error = false,
  disabled = false,
  label,
  description,
  onChange,
  iconColor,
  color,
  ...rest
}: CheckboxProps) {
  const [state, showToggled] = useOptimisticState({ checked, indeterminate, error, disabled });
  return (
    <BaseControl
      role="checkbox"
      aria-checked={state.indeterminate ? 'mixed' : state.checked}
      aria-disabled={disabled}
      hitSlop={10}
      flexDirection="row"
      alignItems={description ? 'flex-start' : 'center'}
      {...rest}
      disabled={disabled}
      onPress={() => {
        showToggled();
        onChange();
      }}
    >
      {({ pressed }) => (
        <>
          <CheckboxMark
            state={state}
            hasDash={indeterminate}
            isPressed={pressed}
            iconColor={iconColor}
            color={color}
          />
          {label || description ? (
            <View
              testID={`${testIdPrefix}checkbox-texts-view`}
              marginLeft="100"
              marginTop={label && description ? '50' : undefined}
              gap="50"
              flexShrink={1}
            >
              {label ? (
                <Text testID={`${testIdPrefix}checkbox-label`} variant="captionLg">
                  {label}
                </Text>
              ) : null}
              {description ? (
                <Text testID={`${testIdPrefix}checkbox-description`} variant="bodyNormalSm">
                  {description}
                </Text>
              ) : null}
            </View>
          ) : null}
        </>
      )}
    </BaseControl>
  );
}
