import { StatusBar } from 'expo-status-bar';
import { useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useScreenSpacing } from '@qirv-uikit/components/primitives/useScreenSpacing';
import { useTheme } from '@tivra-uikit/theme/useTheme';

import { WelcomeLogo } from './WelcomeLogo';
import { WelcomeScreenAuthCard, type WelcomeScreenAuthCardProps } from './WelcomeScreenAuthCard';

interface WelcomePageProps extends WelcomeScreenAuthCardProps {
  /** `coveredHeight` is how much the card covers at the bottom of the slides. */
  renderSlides: (coveredHeight: number) => ReactNode;
  dots: ReactNode;
  loading: boolean;
  /** Below the card. */
  children?: ReactNode;
}

/** Layout shared by the static and the interactive welcome screen. */
export function WelcomePage({ renderSlides, dots, loading, children, ...card }: WelcomePageProps) {
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { margin, isLarge } = useScreenSpacing();
  const [actionsHeight, setActionsHeight] = useState(0);

  return (
    <View style={[styles.page, { backgroundColor: colors.neutralForegroundBase }]}>
      <StatusBar style="light" animated />
      {renderSlides(actionsHeight)}
      <WelcomeLogo />
      <View
        onLayout={({ nativeEvent }) => setActionsHeight(nativeEvent.layout.height)}
        style={[
          styles.actions,
          {
            gap: isLarge ? 16 : 12,
            paddingHorizontal: margin,
            paddingBottom: bottom + margin,
          },
        ]}
      >
        {loading && (
          <ActivityIndicator size="large" color={colors.white} style={styles.indicator} />
        )}
        {dots}
        <WelcomeScreenAuthCard {...card} />
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  actions: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  // Keeps the white spinner visible over the white parts of the pictures.
  indicator: { padding: 8, borderRadius: 26, backgroundColor: 'rgba(0, 0, 0, 0.50)' },
});
