import { Children, type ReactNode } from 'react';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { View } from '../primitives';

export interface SubHeaderProps {
  /** The cells; each takes an equal share. */
  children?: ReactNode;
}

export function SubHeader({ children }: SubHeaderProps) {
  const { spacing } = useTheme();
  return (
    <View
      testID={testId('subheader')}
      width="100%"
      height={spacing.spacing600}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      backgroundColor="grey100"
    >
      {Children.map(
        children,
        (child, index) =>
          child && (
            <View flex={1} flexDirection="row" alignItems="center">
              {index > 0 && <Separator />}
              {child}
            </View>
          ),
      )}
    </View>
  );
}

function Separator() {
  const { spacing } = useTheme();
  return <View width={1} height={spacing.spacing300} backgroundColor="grey300" />;
}
