import { Button, useTheme, View } from '@tivra-uikit';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { track } from '@/core/analytics';
import { useCustomQuery } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { CURRENT_USER } from '@/core/session';
import { useScreenSpacing } from '@qirv-uikit';

import { WelcomeCarousel } from './WelcomeCarousel';
import { WelcomeDots } from './WelcomeDots';
import { WelcomeLogo } from './WelcomeLogo';
import { WelcomeScreenAuthCard } from './WelcomeScreenAuthCard';
import { welcomeSlides } from './welcomeSlides';

const DIM = 'rgba(0, 0, 0, 0.50)';

interface WelcomeScreenComponentProps {
  /** Starts a sign-in with these parameters. */
  callback: (parameters: { login?: string }) => unknown;
  loading: boolean;
}

export function WelcomeScreenComponent({ callback, loading }: WelcomeScreenComponentProps) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { margin, isLarge } = useScreenSpacing();
  const progress = useSharedValue(0);
  const [actionsHeight, setActionsHeight] = useState(0);
  const { data } = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first' });
  const user = data?.authenticatedUser;

  const useAnotherAccount = () => {
    void track('useAnotherAccount');
    callback({});
  };

  return (
    <View flex={1} backgroundColor="neutralForegroundBase">
      <StatusBar style="light" animated />
      <WelcomeCarousel progress={progress} coveredHeight={actionsHeight} />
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
        <WelcomeDots length={welcomeSlides.length} progress={progress} />
        <WelcomeScreenAuthCard callback={callback} user={user} />
        {user && (
          <Button
            testID="tivra-authentication-screen-button"
            variant="interactivePrimaryMedium"
            label={i18n.t('authenticationScreen.buttonLabel')}
            disabled={loading}
            style={styles.otherAccount}
            onPress={useAnotherAccount}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  actions: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  // The pictures have white parts too.
  indicator: { padding: 8, borderRadius: 26, backgroundColor: DIM },
  otherAccount: { width: '100%', backgroundColor: DIM },
});
