import { crashReporter } from '@/platform/crashReporter';
import {
  IdentityError,
  identityProvider,
  type AuthorizationRequest,
} from '@/platform/identityProvider';
import { plainStore } from '@/platform/plainStore';
import { reachability } from '@/platform/reachability';
import { secureStore } from '@/platform/secureStore';
import { signInBrowser } from '@/platform/signInBrowser';
import { system } from '@/platform/system';

import { config } from '../config';
import { StorageTools } from '../storage/StorageTools';
import { withTimeLimit } from '../withTimeLimit';
import { EventEmitter } from './EventEmitter';
import { tokenValidBeforeMs, willTokenBeValidAfter } from './tokenTimes';

export type OpenIdAuthorizationStatus = 'SUCCESS' | 'NETWORK_ERROR' | 'CANCELLED' | 'FAILURE';
export type OpenIdRefreshStatus =
  'SUCCESS' | 'SUCCESS_NO_REFRESH' | 'NETWORK_ERROR' | 'FAILURE' | 'NOT_AUTHENTICATED';

export type AuthorizationResult = {
  status: OpenIdAuthorizationStatus;
  data?: { params: Record<string, string>; token: string };
};

const PROVIDER_TIME_LIMIT = 5000;
const REFRESH_AHEAD = 5000;
/** Keeps a provider of very short tokens from being asked without pause. */
const SHORTEST_REFRESH_DELAY = 1000;
const LEAST_VALIDITY_SECONDS = 10;

const codeOf = (error: unknown) => (error instanceof IdentityError ? error.code : undefined);

/** Signs in at the identity provider, and keeps, refreshes and revokes the session's tokens. */
export class OpenIdConnectTools {
  static readonly REFRESH_TOKEN_KEY = '@TIVRA_OPENIDCONNECT_REFRESH';
  static readonly ACCESS_TOKEN_KEY = '@TIVRA_OPENIDCONNECT_ACCESS';
  static readonly willTokenBeValidAfter = willTokenBeValidAfter;
  static readonly tokenValidBeforeMs = tokenValidBeforeMs;
  private static instance?: OpenIdConnectTools;

  static getInstance(): OpenIdConnectTools {
    OpenIdConnectTools.instance ??= new OpenIdConnectTools();
    return OpenIdConnectTools.instance;
  }

  readonly IdToolsEventEmitter = new EventEmitter<'signOutEvent'>();
  isFutureAccessTokenRefreshSet = false;
  /** A rejected refresh token has signed out; the next rejections change nothing more. */
  isNetworkErrorSet = false;

  /** Counts the sign-ins. What began in an earlier session has no say in a later one. */
  session = 0;
  private areTokensRemoved = false;
  private lastStoreTask: Promise<unknown> = Promise.resolve();

  /** False once that session has ended, whoever has signed in since. */
  isCurrent(session: number): boolean {
    return session === this.session && !this.areTokensRemoved;
  }

  async authorize(request: AuthorizationRequest): Promise<AuthorizationResult> {
    if (!config.auth) {
      console.error('OID: No auth URL configured!');
      return { status: 'FAILURE' };
    }
    try {
      const { accessToken, refreshToken, additionalParameters } =
        await identityProvider.authorize(request);
      await this.startSession(accessToken, refreshToken);
      return { status: 'SUCCESS', data: { params: additionalParameters, token: accessToken } };
    } catch (error) {
      return this.explainFailedSignIn(error);
    }
  }

  async refreshAccessToken(): Promise<OpenIdRefreshStatus> {
    console.info('OID: Refreshing access token...');
    if (!config.auth) {
      console.error('OID: No auth URL configured!');
      return 'FAILURE';
    }
    const { session } = this;
    const refreshToken = await this.retrieveRefreshToken();
    if (session !== this.session) return 'NOT_AUTHENTICATED';
    if (!refreshToken) {
      console.info('OID: No refresh token to refresh');
      await this.logout();
      return 'NOT_AUTHENTICATED';
    }

    const { url: issuer, clientId, redirectUrl } = config.auth;
    const attempt = new AbortController();
    const refresh = identityProvider
      .refresh({
        issuer,
        clientId,
        redirectUrl,
        scopes: ['openid', 'profile', 'offline_access'],
        refreshToken,
        signal: attempt.signal,
      })
      .then(
        ({ accessToken }) => ({ accessToken }),
        (error: unknown) => ({ code: codeOf(error) }),
      );
    const outcome = await withTimeLimit(refresh, PROVIDER_TIME_LIMIT, 'timeout');
    // A silent provider would keep the connections that the gateway needs.
    attempt.abort();
    if (!this.isCurrent(session)) return 'NOT_AUTHENTICATED';
    if (outcome === 'timeout') return 'NETWORK_ERROR';
    if ('code' in outcome) return this.explainFailedRefresh(outcome.code);

    await this.setAccessToken(outcome.accessToken);
    this.isNetworkErrorSet = false;
    console.info('OID: Refresh access token done.');
    return 'SUCCESS';
  }

  async refreshAccessTokenIfNeeded(): Promise<OpenIdRefreshStatus> {
    const { session } = this;
    const isInstallationKnown = await this.isKeychainCredentialsExist();
    if (session !== this.session) return 'NOT_AUTHENTICATED';
    // A secure store outlives the app: tokens without this mark are of an earlier installation.
    if (!isInstallationKnown) await this.logout(true);

    const accessToken = await this.getAccessToken();
    if (willTokenBeValidAfter(accessToken, LEAST_VALIDITY_SECONDS)) return 'SUCCESS_NO_REFRESH';
    return this.refreshAccessToken();
  }

  async setAccessToken(token?: string): Promise<void> {
    const stored = token && this.inTurn(() => this.storeAccessToken(token));
    this.planRefresh(token);
    await stored;
  }

  /** Deletes both tokens and tells the provider that the session is over. */
  async revoke(): Promise<OpenIdAuthorizationStatus> {
    const refreshToken = await this.removeTokens();
    if (!config.auth) {
      console.error('OID: No auth URL configured!');
      return 'FAILURE';
    }
    if (!refreshToken) return 'SUCCESS';
    const { url: issuer, clientId } = config.auth;
    try {
      const revocation = identityProvider.revoke({ issuer, clientId, token: refreshToken });
      const outcome = await withTimeLimit(revocation, PROVIDER_TIME_LIMIT, 'timeout');
      if (outcome !== 'timeout') return 'SUCCESS';
      console.warn('OID: Auth error: timeout The provider does not answer the revocation');
    } catch (error) {
      console.warn(`OID: Auth error: ${codeOf(error)} ${error}`);
    }
    return 'FAILURE';
  }

  /** Ends the session for the whole app. Without network the tokens stay, unless forced. */
  async logout(force = false): Promise<void> {
    const { session } = this;
    const mayRevoke = force || (await reachability.get()) !== false;
    if (session !== this.session) return;
    if (mayRevoke) await this.revoke();
    if (session === this.session) this.IdToolsEventEmitter.emit('signOutEvent');
  }

  getAccessToken(): Promise<string | null> {
    return this.inTurn(() => secureStore.get(OpenIdConnectTools.ACCESS_TOKEN_KEY));
  }

  retrieveRefreshToken(): Promise<string | null> {
    return this.inTurn(() => secureStore.get(OpenIdConnectTools.REFRESH_TOKEN_KEY));
  }

  isKeychainCredentialsExist(): Promise<string | null> {
    return this.inTurn(() => plainStore.get(StorageTools.TIVRA_KEYCHAIN_CREDENTIALS_IS_SET));
  }

  private async startSession(accessToken: string, refreshToken?: string): Promise<void> {
    this.session += 1;
    this.areTokensRemoved = false;
    this.isNetworkErrorSet = false;
    await this.inTurn(async () => {
      if (refreshToken) await this.storeRefreshToken(refreshToken);
      await this.storeAccessToken(accessToken);
    });
    this.planRefresh(accessToken);
  }

  private storeAccessToken(token: string): Promise<void> {
    return secureStore.set(OpenIdConnectTools.ACCESS_TOKEN_KEY, token);
  }

  private async storeRefreshToken(token: string): Promise<void> {
    await secureStore.set(OpenIdConnectTools.REFRESH_TOKEN_KEY, token);
    await plainStore.set(StorageTools.TIVRA_KEYCHAIN_CREDENTIALS_IS_SET, 'true');
  }

  /** Gives the refresh token that was there. */
  private removeTokens(): Promise<string | null> {
    this.areTokensRemoved = true;
    return this.inTurn(async () => {
      const refreshToken = await secureStore.get(OpenIdConnectTools.REFRESH_TOKEN_KEY);
      await secureStore.remove(OpenIdConnectTools.REFRESH_TOKEN_KEY);
      await secureStore.remove(OpenIdConnectTools.ACCESS_TOKEN_KEY);
      return refreshToken;
    });
  }

  /** One after the other, so that nobody reads half of a sign-in or writes into a sign-out. */
  private inTurn<Value>(task: () => Promise<Value>): Promise<Value> {
    const result = this.lastStoreTask.then(task);
    this.lastStoreTask = result.catch(() => undefined);
    return result;
  }

  private planRefresh(token?: string) {
    const validity = tokenValidBeforeMs(token);
    if (this.isFutureAccessTokenRefreshSet || validity === 0) return;
    this.isFutureAccessTokenRefreshSet = true;
    setTimeout(
      () => {
        void this.refreshAccessTokenIfNeeded();
        this.isFutureAccessTokenRefreshSet = false;
      },
      Math.max(validity - REFRESH_AHEAD, SHORTEST_REFRESH_DELAY),
    );
  }

  private async explainFailedRefresh(code?: string): Promise<OpenIdRefreshStatus> {
    if (code === 'token_refresh_failed') {
      console.info('OID: Refresh error: refresh token failed');
      if (!this.isNetworkErrorSet) {
        this.isNetworkErrorSet = true;
        await this.logout();
      }
      return 'NOT_AUTHENTICATED';
    }
    const reason = code === 'service_configuration_fetch_error' ? 'network error' : code;
    console.info(`OID: Refresh error: ${reason}`);
    return 'NETWORK_ERROR';
  }

  private async explainFailedSignIn(error: unknown): Promise<AuthorizationResult> {
    const code = codeOf(error);
    if (system.os === 'android') {
      crashReporter.log(await signInBrowser.describe());
      if (code === 'browser_not_found') throw new Error('Browser not found');
    }
    crashReporter.recordError(error, 'AUTH ERROR DURING SIGN IN');
    if (code === 'service_configuration_fetch_error') {
      console.info('OID: Auth error: network error');
      return { status: 'NETWORK_ERROR' };
    }
    console.warn(`OID: Auth error: ${code} ${error}`);
    return { status: 'FAILURE' };
  }
}
