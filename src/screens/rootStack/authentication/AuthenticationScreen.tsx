import { useNavigation } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { useOIDAuthorize } from '@/core/session';
import { StorageTools } from '@/core/storage/StorageTools';
import { plainStore } from '@/platform/plainStore';

import { StaticWelcomeContext } from './staticWelcome/StaticWelcomeContext';
import { WelcomeScreenComponent } from './WelcomeScreenComponent';

/** The first screen when signed out. On the first launch the onboarding opens on top of it. */
export function AuthenticationScreen() {
  const navigation = useNavigation();
  const { signInFromWelcome, resume, loading } = useOIDAuthorize();
  const staticWelcome = use(StaticWelcomeContext);

  const dismissStaticWelcome = useEffectEvent(() => staticWelcome.dismiss(signInFromWelcome));
  useLayoutEffect(() => dismissStaticWelcome(), []);

  const resumeSignIn = useEffectEvent(resume);
  useEffect(() => {
    resumeSignIn().catch((error: unknown) =>
      console.warn('The sign-in could not be resumed: ', error),
    );
  }, []);

  useEffect(() => {
    const openOnBoarding = async () => {
      const hasBeenShown = await plainStore.get(StorageTools.TIVRA_ON_BOARDING_HAS_BEEN_SHOWN);
      if (!hasBeenShown) navigation.navigate('OnBoarding');
    };
    openOnBoarding().catch((error: unknown) =>
      console.warn('The onboarding could not be opened: ', error),
    );
  }, [navigation]);

  return <WelcomeScreenComponent callback={signInFromWelcome} loading={loading} />;
}
