export { AuthContext, useAuth } from './AuthContext';
export { AuthProvider } from './AuthProvider';
export { CURRENT_USER, type CurrentUser } from './currentUser';
export { getUserId } from './getUserId';
export { OpenIdConnectTools } from './OpenIdConnectTools';
export { markFirstLinkRead, signInLinkVar } from './signInLink';
export { useOIDAuthorize } from './useOIDAuthorize';
export { ofUser, useSignedInUser } from './useSignedInUser';
