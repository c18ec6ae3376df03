import { maybeCompleteAuthSession } from 'expo-web-browser';
import { useEffect } from 'react';

/** After that the app is no longer there to close the window: it has been loaded anew meanwhile. */
const PATIENCE = 2000;

/** The page on which the sign-in window ends: it hands its address to the app, which closes it. */
export function SignInEnd() {
  useEffect(() => {
    maybeCompleteAuthSession();
    const timer = setTimeout(() => window.close(), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return null;
}
