import { StyleSheet, View } from 'react-native';

import { WelcomePage } from './WelcomePage';
import { WelcomeSlide } from './WelcomeSlide';
import { welcomeSlides } from './welcomeSlides';

interface StaticWelcomeProps {
  isSignInAsked: boolean;
  askForSignIn: () => void;
  /** Press in and press out of the sign-in card. */
  hold: () => void;
  release: () => void;
}

/** Static version of the welcome screen, shown while the app loads. */
export const StaticWelcome = ({
  isSignInAsked,
  askForSignIn,
  hold,
  release,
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
      loading={isSignInAsked}
      callback={askForSignIn}
      onPressIn={hold}
      onPressOut={release}
    />
  </View>
);

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  current: { backgroundColor: '#FFFFFF' },
});
