export { AuthContext, useAuth } from './AuthContext';
export { AuthProvider } from './AuthProvider';
export { CURRENT_USER, type CurrentUser } from './currentUser';
export { getUserId } from './getUserId';
export { OpenIdConnectTools } from './OpenIdConnectTools';
export { markInitialLinkRead, signInLinkVar } from './signInLink';
export { useOIDAuthorize } from './useOIDAuthorize';
export { useSignedInUser, withSignedInUser } from './useSignedInUser';
