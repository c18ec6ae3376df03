import { createContext, useContext } from 'react';

type AuthSession = {
  /** Still checking whether a user is signed in. */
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
