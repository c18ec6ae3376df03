import { useSharedValue } from 'react-native-reanimated';

import { track } from '@/core/analytics';
import { useCustomQuery } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { CURRENT_USER } from '@/core/session';
import { Button } from '@tivra-uikit';

import { WelcomePage } from './staticWelcome/WelcomePage';
import { welcomeSlides } from './staticWelcome/welcomeSlides';
import { WelcomeCarousel } from './WelcomeCarousel';
import { WelcomeDots } from './WelcomeDots';

interface WelcomeScreenComponentProps {
  /** Starts a sign-in with these parameters. */
  callback: (parameters: { login?: string }) => unknown;
  loading: boolean;
}

export function WelcomeScreenComponent({ callback, loading }: WelcomeScreenComponentProps) {
  const { i18n } = useLocalization();
  const progress = useSharedValue(0);
  const { data } = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first' });
  const user = data?.authenticatedUser;

  const useAnotherAccount = () => {
    void track('useAnotherAccount');
    callback({});
  };

  return (
    <WelcomePage
      renderSlides={(coveredHeight) => (
        <WelcomeCarousel progress={progress} coveredHeight={coveredHeight} />
      )}
      dots={<WelcomeDots length={welcomeSlides.length} progress={progress} />}
      loading={loading}
      callback={callback}
      user={user}
    >
      {user && (
        <Button
          testID="tivra-authentication-screen-button"
          variant="interactivePrimaryMedium"
          label={i18n.t('authenticationScreen.buttonLabel')}
          disabled={loading}
          style={{ width: '100%', backgroundColor: 'rgba(0, 0, 0, 0.50)' }}
          onPress={useAnotherAccount}
        />
      )}
    </WelcomePage>
  );
}
