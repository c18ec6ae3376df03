import { createContext, useContext } from 'react';

export type AuthSession = {
  /** Still deciding whether somebody is signed in. */
  loading: boolean;
  isSignout: boolean;
  signIn: () => Promise<void>;
  signOut: () => Promise<void>;
};

export const AuthContext = createContext<AuthSession>({
  signIn: async () => undefined,
  signOut: () => new Promise(() => undefined),
  loading: true,
  isSignout: true,
});

export const useAuth = (): AuthSession => useContext(AuthContext);
