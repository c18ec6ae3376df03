import { AuthRequest } from 'expo-auth-session';

import { signInBrowser } from '@/platform/signInBrowser';
import type { CustomTabBrowser } from '@/platform/signInBrowser.types';

type Client = { issuer: string; clientId: string; redirectUrl: string };

export type AuthorizationRequest = Client & {
  scopes: string[];
  additionalHeaders: Record<string, string>;
  /** Absent values are left out. */
  additionalParameters: Record<string, string | undefined>;
  /** Android: the browsers that may show the page; any may when absent. */
  androidAllowCustomTabs?: readonly CustomTabBrowser[];
};

export type Tokens = { accessToken: string; refreshToken?: string };
export type Authorization = Tokens & { additionalParameters: Record<string, string> };

export type IdentityErrorCode =
  | 'browser_not_found'
  | 'service_configuration_fetch_error'
  | 'authorization_failed'
  | 'token_exchange_failed'
  | 'token_refresh_failed'
  | 'token_revocation_failed'
  | 'network_error';

export class IdentityError extends Error {
  override readonly name = 'IdentityError';
  readonly code: IdentityErrorCode;

  constructor(code: IdentityErrorCode, message: string) {
    super(message);
    this.code = code;
  }
}

type Endpoints = {
  authorizationEndpoint: string;
  tokenEndpoint: string;
  revocationEndpoint: string;
};

const knownEndpoints = new Map<string, Endpoints>();

async function findEndpoints(issuer: string): Promise<Endpoints> {
  const known = knownEndpoints.get(issuer);
  if (known) return known;
  try {
    const response = await fetch(`${issuer}/.well-known/openid-configuration`);
    if (!response.ok) throw new Error(`The provider answered ${response.status}`);
    const document = await response.json();
    const endpoints: Endpoints = {
      authorizationEndpoint: document.authorization_endpoint,
      tokenEndpoint: document.token_endpoint,
      revocationEndpoint: document.revocation_endpoint,
    };
    knownEndpoints.set(issuer, endpoints);
    return endpoints;
  } catch (error) {
    throw new IdentityError('service_configuration_fetch_error', String(error));
  }
}

async function post(
  url: string,
  fields: Record<string, string>,
  refusal: IdentityErrorCode,
  { headers, signal }: { headers?: Record<string, string>; signal?: AbortSignal } = {},
): Promise<Response> {
  const response = await fetch(url, {
    method: 'POST',
    signal,
    headers: {
      ...headers,
      Accept: 'application/json',
      'Content-Type': 'application/x-www-form-urlencoded',
    },
    body: new URLSearchParams(fields).toString(),
  }).catch((error: unknown) => {
    throw new IdentityError('network_error', String(error));
  });
  if (response.ok) return response;
  // Only these two say that the request itself was refused; the rest is trouble on the way.
  const isRefusal = response.status === 400 || response.status === 401;
  throw new IdentityError(isRefusal ? refusal : 'network_error', await response.text());
}

async function readTokens(response: Response): Promise<Tokens> {
  const { access_token, refresh_token } = await response.json();
  if (typeof access_token !== 'string') {
    throw new IdentityError('network_error', 'The answer has no access token');
  }
  return { accessToken: access_token, refreshToken: refresh_token };
}

/** Speaks OpenID Connect: the code flow of a public client, refresh and revocation. */
export const identityProvider = {
  authorize: async (request: AuthorizationRequest): Promise<Authorization> => {
    const { issuer, clientId, redirectUrl, scopes, additionalHeaders } = request;
    const endpoints = await findEndpoints(issuer);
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
      clientId,
      redirectUri: redirectUrl,
      scopes,
      extraParams,
    });
    const answer = await authorization.promptAsync(endpoints, { browserPackage });
    if (answer.type !== 'success') {
      const reason = answer.type === 'error' ? answer.error?.message : undefined;
      throw new IdentityError('authorization_failed', reason ?? answer.type);
    }

    const { code = '', state: _state, iss: _iss, ...additionalParameters } = answer.params;
    const response = await post(
      endpoints.tokenEndpoint,
      {
        grant_type: 'authorization_code',
        client_id: clientId,
        redirect_uri: redirectUrl,
        code,
        code_verifier: authorization.codeVerifier ?? '',
      },
      'token_exchange_failed',
      { headers: additionalHeaders },
    );
    return { ...(await readTokens(response)), additionalParameters };
  },

  refresh: async ({
    issuer,
    clientId,
    redirectUrl,
    scopes,
    refreshToken,
    signal,
  }: Client & {
    scopes: string[];
    refreshToken: string;
    signal?: AbortSignal;
  }): Promise<Tokens> => {
    const { tokenEndpoint } = await findEndpoints(issuer);
    const response = await post(
      tokenEndpoint,
      {
        grant_type: 'refresh_token',
        client_id: clientId,
        redirect_uri: redirectUrl,
        refresh_token: refreshToken,
        scope: scopes.join(' '),
      },
      'token_refresh_failed',
      { signal },
    );
    return readTokens(response);
  },

  revoke: async ({
    issuer,
    clientId,
    token,
  }: Pick<Client, 'issuer' | 'clientId'> & { token: string }): Promise<void> => {
    const { revocationEndpoint } = await findEndpoints(issuer);
    await post(revocationEndpoint, { client_id: clientId, token }, 'token_revocation_failed');
  },
};
