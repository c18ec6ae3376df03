import { StyleSheet, View } from 'react-native';

import { chevronRightIcon } from '../../icons';
import { useTheme } from '../../theme';
import { Icon } from '../icon';
import { Link } from '../link';

/** Looks like a link, but lets the press through to its card. */
export function ServiceCardFooterLink({ children }: { children: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.seeThrough}>
      <Link
        type="action"
        text={children}
        icon={<Icon svg={chevronRightIcon} size={16} color={colors.brand} />}
        iconPosition="after"
        role="none"
        tabIndex={-1}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  seeThrough: { pointerEvents: 'none' },
});
