import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { testId } from '../../testId';
import { Text } from './Text';
import { View, type ViewProps } from './View';

export interface ProfileSectionProps extends ViewProps {
  label: string;
  /** Rendered at the end of the title's row. */
  rightComponent?: ReactNode;
  /** A press on the title shows and hides the content. */
  isCollapsable?: boolean;
  collapsed?: boolean;
}

export function ProfileSection({
  label,
  rightComponent,
  isCollapsable = false,
  collapsed = false,
  children,
  ...rest
}: ProfileSectionProps) {
  const [isHidden, setIsHidden] = useState(collapsed);
  const title = (
    <Text role="heading" variant="headingS" color="grey800">
      {label}
    </Text>
  );
  return (
    <View testID={testId('profile-section')} {...rest}>
      <View
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        marginBottom="spacing200"
      >
        <View flexShrink={1}>
          {isCollapsable ? (
            <Pressable
              role="button"
              aria-expanded={!isHidden}
              onPress={() => setIsHidden(!isHidden)}
              style={styles.toggle}
            >
              {title}
            </Pressable>
          ) : (
            title
          )}
        </View>
        {rightComponent}
      </View>
      {!isHidden && children}
    </View>
  );
}

const styles = StyleSheet.create({
  toggle: { minHeight: 44, justifyContent: 'center' },
});
