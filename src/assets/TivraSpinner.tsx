import { StyleSheet, View, type ViewProps } from 'react-native';

import { i18n } from '@/i18n';
import { Text } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { Animation } from './Animation';
import { Assets } from './Assets';

export interface TivraSpinnerProps extends Omit<ViewProps, 'children'> {
  /** "small" for inline use, "medium" for a page; fills its parent by default. */
  size?: 'small' | 'medium';
  displayText?: boolean;
}

/** The app's usual loading indicator. */
export function TivraSpinner({
  size,
  displayText = false,
  style,
  ...viewProps
}: TivraSpinnerProps) {
  const { spacing } = useTheme();
  const sides = { small: spacing.spacing600, medium: spacing.spacing1500 };
  const side = size ? sides[size] : '100%';

  return (
    <>
      <View
        accessible
        role="progressbar"
        aria-label={i18n.t('common.loadingText')}
        {...viewProps}
        style={[styles.container, { width: side, height: side }, style]}
      >
        <Animation source={Assets.TIVRA_SPINNER} resizeMode="cover" style={styles.animation} />
      </View>
      {displayText && (
        <Text color="grey800" textAlign="center" weight="regular">
          {i18n.t('common.loadingText')}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  container: { alignSelf: 'center' },
  animation: { width: '100%', height: '100%' },
});
