import { maybeCompleteAuthSession } from 'expo-web-browser';

/** The page on which the sign-in window ends: it hands its address to the app and closes. */
export function SignInEnd() {
  maybeCompleteAuthSession();
  return null;
}
