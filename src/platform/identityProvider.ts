import { AuthRequest } from 'expo-auth-session';

import { fetchWithTimeout } from '@/platform/fetchWithTimeout';
import { signInBrowser } from '@/platform/signInBrowser';
import type { CustomTabBrowser } from '@/platform/signInBrowser.types';
import { signInPage, type PageRequest, type SignInRedirect } from '@/platform/signInPage';

export type { SignInRedirect };

type Client = { issuer: string; clientId: string; redirectUrl: string };

export type AuthorizationRequest = Client &
  PageRequest & {
    scopes: string[];
    additionalHeaders: Record<string, string>;
    /** Android: the browsers that may show the page. Any browser if undefined. */
    androidAllowCustomTabs?: readonly CustomTabBrowser[];
    /** From `findRedirect`. Completes that sign-in instead of opening a page. */
    redirect?: SignInRedirect;
  };

export type Tokens = {
  accessToken: string;
  /** Replaces the previous one, which the provider may no longer accept. */
  refreshToken?: string;
  /** Lifetime of the access token in seconds, from its arrival. */
  lifetime?: number;
};
export type Authorization = Tokens & { additionalParameters: Record<string, string> };

export type IdentityErrorCode =
  | 'browser_not_found'
  | 'service_configuration_fetch_error'
  | 'authorization_cancelled'
  | 'authorization_failed'
  | 'token_exchange_failed'
  | 'token_refresh_failed'
  | 'token_revocation_failed'
  | 'invalid_scope'
  | 'network_error';

export class IdentityError extends Error {
  override readonly name = 'IdentityError';
  readonly code: IdentityErrorCode;

  constructor(code: IdentityErrorCode, message: string) {
    super(message);
    this.code = code;
  }
}

/** Timeout of each request to the provider. */
const TIMEOUT = 15_000;

type Endpoints = {
  authorizationEndpoint: string;
  tokenEndpoint: string;
  /** Not every provider has one. */
  revocationEndpoint?: string;
};

const cachedEndpoints = new Map<string, Endpoints>();

async function findEndpoints(issuer: string): Promise<Endpoints> {
  const cached = cachedEndpoints.get(issuer);
  if (cached) return cached;
  try {
    const url = `${issuer.replace(/\/$/, '')}/.well-known/openid-configuration`;
    const document = await fetchWithTimeout(url, {}, TIMEOUT, (response) => response.json());
    if (!document.token_endpoint) throw new Error('Not an OpenID configuration');
    const endpoints: Endpoints = {
      authorizationEndpoint: document.authorization_endpoint,
      tokenEndpoint: document.token_endpoint,
      revocationEndpoint: document.revocation_endpoint,
    };
    cachedEndpoints.set(issuer, endpoints);
    return endpoints;
  } catch (error) {
    throw new IdentityError('service_configuration_fetch_error', String(error));
  }
}

/**
 * Only "invalid_grant" means that a code or a token is invalid. Anything else is a network problem,
 * or a refusal of the app itself: a mistake at the provider must not sign out every user.
 */
function toErrorCode(text: string, invalidGrantCode: IdentityErrorCode): IdentityErrorCode {
  try {
    const reason = JSON.parse(text)?.error;
    if (reason === 'invalid_grant') return invalidGrantCode;
    if (reason === 'invalid_scope') return reason;
  } catch {
    // The response didn't come from the provider.
  }
  return 'network_error';
}

async function post(
  url: string,
  fields: Record<string, string>,
  invalidGrantCode: IdentityErrorCode,
  headers?: Record<string, string>,
): Promise<string> {
  const options = {
    method: 'POST',
    headers: {
      ...headers,
      Accept: 'application/json',
      'Content-Type': 'application/x-www-form-urlencoded',
    },
    body: new URLSearchParams(fields).toString(),
  };
  const read = async (response: Response) => ({ isOk: response.ok, text: await response.text() });
  const { isOk, text } = await fetchWithTimeout(url, options, TIMEOUT, read).catch(
    (error: unknown) => {
      throw new IdentityError('network_error', String(error));
    },
  );
  if (isOk) return text;
  throw new IdentityError(toErrorCode(text, invalidGrantCode), text);
}

function readTokens(text: string): Tokens {
  try {
    const { access_token, refresh_token, expires_in } = JSON.parse(text);
    if (typeof access_token !== 'string') throw new Error('The response has no access token');
    return {
      accessToken: access_token,
      refreshToken: refresh_token,
      lifetime: Number(expires_in) || undefined,
    };
  } catch (error) {
    throw new IdentityError('network_error', String(error));
  }
}

/** True from the press until the page opens, and from its redirect until the tokens have arrived. */
let isProcessing = false;

async function trackProcessing<Value>(work: Promise<Value>): Promise<Value> {
  isProcessing = true;
  return work.finally(() => (isProcessing = false));
}

async function prepare(request: AuthorizationRequest) {
  if (await signInPage.showAgain(request)) {
    throw new IdentityError(
      'authorization_cancelled',
      'The user continues on the page that was left open',
    );
  }
  const endpoints = await findEndpoints(request.issuer);
  const browserPackage = await signInBrowser.choose(request.androidAllowCustomTabs);
  if (browserPackage === null) {
    throw new IdentityError('browser_not_found', 'No browser can show the sign-in page');
  }
  const extraParams = Object.fromEntries(
    Object.entries(request.additionalParameters).filter(
      (entry): entry is [string, string] => entry[1] !== undefined,
    ),
  );
  const authorization = new AuthRequest({
    clientId: request.clientId,
    redirectUri: request.redirectUrl,
    scopes: request.scopes,
    extraParams,
    state: request.redirect?.state,
  });
  authorization.codeVerifier = request.redirect?.codeVerifier;
  const url = await authorization.makeAuthUrlAsync(endpoints);
  return { authorization, endpoints, page: { url, browserPackage } };
}

/** An OpenID Connect client: authorization code flow of a public client, refresh and revocation. */
export const identityProvider = {
  authorize: async (request: AuthorizationRequest): Promise<Authorization> => {
    const { clientId, redirectUrl, additionalHeaders } = request;
    // For example, the second of two quick presses.
    if (isProcessing) {
      throw new IdentityError('authorization_cancelled', 'Another sign-in is in progress');
    }
    const { authorization, endpoints, page } = await trackProcessing(prepare(request));
    const link = request.redirect?.link ?? (await signInPage.show(authorization, page, request));
    if (!link) throw new IdentityError('authorization_cancelled', 'The user has left the page');
    const result = authorization.parseReturnUrl(link);
    if (result.type === 'error' && result.params.error !== 'access_denied') {
      throw new IdentityError('authorization_failed', String(result.error?.message));
    }
    if (result.type !== 'success') throw new IdentityError('authorization_cancelled', result.type);

    const { code = '', state: _state, iss: _iss, ...additionalParameters } = result.params;
    const response = await trackProcessing(
      post(
        endpoints.tokenEndpoint,
        {
          grant_type: 'authorization_code',
          client_id: clientId,
          redirect_uri: redirectUrl,
          code,
          code_verifier: authorization.codeVerifier ?? '',
        },
        'token_exchange_failed',
        additionalHeaders,
      ),
    );
    const tokens = readTokens(response);
    // A page that was opened while the tokens were being fetched could only sign in another user.
    signInPage.close();
    return { ...tokens, additionalParameters };
  },

  findRedirect: signInPage.findRedirect,
  /** Whether a sign-in is in progress. A user who has left its page may start another one. */
  isBusy: () => isProcessing || signInPage.isOpen(),
  /** Cancels a sign-in whose page may still redirect to the app. */
  leave: signInPage.close,

  refresh: async ({
    issuer,
    clientId,
    redirectUrl,
    scopes,
    refreshToken,
  }: Client & { scopes: string[]; refreshToken: string }): Promise<Tokens> => {
    const { tokenEndpoint } = await findEndpoints(issuer);
    const renew = (scope: { scope?: string }) =>
      post(
        tokenEndpoint,
        {
          grant_type: 'refresh_token',
          client_id: clientId,
          redirect_uri: redirectUrl,
          refresh_token: refreshToken,
          ...scope,
        },
        'token_refresh_failed',
      );
    const response = await renew({ scope: scopes.join(' ') }).catch((error: IdentityError) => {
      if (error.code !== 'invalid_scope') throw error;
      // Without a scope, the provider uses those that were granted.
      return renew({});
    });
    return readTokens(response);
  },

  revoke: async ({
    issuer,
    clientId,
    token,
  }: Pick<Client, 'issuer' | 'clientId'> & { token: string }): Promise<void> => {
    const { revocationEndpoint } = await findEndpoints(issuer);
    if (!revocationEndpoint) return;
    await post(revocationEndpoint, { client_id: clientId, token }, 'token_revocation_failed');
  },
};
