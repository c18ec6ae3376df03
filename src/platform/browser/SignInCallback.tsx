import { maybeCompleteAuthSession } from 'expo-web-browser';

/** The redirect page of the sign-in window: passes its URL on to the app, and closes. */
export function SignInCallback() {
  maybeCompleteAuthSession();
  return null;
}
