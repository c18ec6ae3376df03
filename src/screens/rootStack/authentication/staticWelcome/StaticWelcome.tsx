import { StyleSheet, View } from 'react-native';

import { WelcomePage } from './WelcomePage';
import { WelcomeSlide } from './WelcomeSlide';
import { welcomeSlides } from './welcomeSlides';

interface StaticWelcomeProps {
  isSignInRequested: boolean;
  requestSignIn: () => void;
  onPressIn: () => void;
  onPressOut: () => void;
}

/** Static version of the welcome screen, shown while the app loads. */
export const StaticWelcome = ({
  isSignInRequested,
  requestSignIn,
  onPressIn,
  onPressOut,
}: StaticWelcomeProps) => (
  <View style={StyleSheet.absoluteFill}>
    <WelcomePage
      renderSlides={(coveredHeight) => (
        <WelcomeSlide {...welcomeSlides[0]} coveredHeight={coveredHeight} />
      )}
      dots={
        <View style={styles.dots}>
          {welcomeSlides.map(({ color }, index) => (
            <View key={color} style={[styles.dot, index === 0 && styles.current]} />
          ))}
        </View>
      }
      loading={isSignInRequested}
      callback={requestSignIn}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
    />
  </View>
);

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  current: { backgroundColor: '#FFFFFF' },
});
