import { AuthRequest } from 'expo-auth-session';
import { openAuthSessionAsync } from 'expo-web-browser';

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

export type Tokens = {
  accessToken: string;
  /** Takes the place of the one before, which the provider may accept no more. */
  refreshToken?: string;
  /** Seconds for which the access token is valid from its arrival. */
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
  | 'network_error';

export class IdentityError extends Error {
  override readonly name = 'IdentityError';
  readonly code: IdentityErrorCode;

  constructor(code: IdentityErrorCode, message: string) {
    super(message);
    this.code = code;
  }
}

const TIME_LIMIT = 15_000;

/** A silent provider fails too, at last. */
async function ask<Answer>(
  url: string,
  options: RequestInit,
  read: (response: Response) => Promise<Answer>,
): Promise<Answer> {
  const attempt = new AbortController();
  const timer = setTimeout(() => attempt.abort(), TIME_LIMIT);
  try {
    return await read(await fetch(url, { ...options, signal: attempt.signal }));
  } finally {
    clearTimeout(timer);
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
    const url = `${issuer}/.well-known/openid-configuration`;
    const document = await ask(url, {}, (response) => response.json());
    if (!document.token_endpoint) throw new Error('This is no description of a provider');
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

/** Only this answer says that a code or a token is no good; the rest is trouble on the way. */
const isRefusal = (text: string) => {
  try {
    return JSON.parse(text)?.error === 'invalid_grant';
  } catch {
    return false;
  }
};

async function post(
  url: string,
  fields: Record<string, string>,
  refusal: IdentityErrorCode,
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
  const { isOk, text } = await ask(url, options, read).catch((error: unknown) => {
    throw new IdentityError('network_error', String(error));
  });
  if (isOk) return text;
  throw new IdentityError(isRefusal(text) ? refusal : 'network_error', text);
}

function readTokens(text: string): Tokens {
  try {
    const { access_token, refresh_token, expires_in } = JSON.parse(text);
    if (typeof access_token !== 'string') throw new Error('The answer has no access token');
    return {
      accessToken: access_token,
      refreshToken: refresh_token,
      lifetime: Number(expires_in) || undefined,
    };
  } catch (error) {
    throw new IdentityError('network_error', String(error));
  }
}

async function prepare(request: AuthorizationRequest) {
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
  });
  const url = await authorization.makeAuthUrlAsync(endpoints);
  return { authorization, endpoints, url, browserPackage };
}

const nothing = () => undefined;
let isPreparing = false;
let closePage = nothing;

/** One page at a time: the newest takes the place of one that was left open. */
async function showPage(url: string, redirectUrl: string, browserPackage?: string) {
  closePage();
  let close = nothing;
  const isClosed = new Promise<{ type: 'dismiss' }>((resolve) => {
    close = () => {
      signInBrowser.close();
      resolve({ type: 'dismiss' });
    };
  });
  closePage = close;
  try {
    // A browser does not tell of a page that the app has closed itself.
    return await Promise.race([
      openAuthSessionAsync(url, redirectUrl, { browserPackage }),
      isClosed,
    ]);
  } finally {
    if (closePage === close) closePage = nothing;
  }
}

/** Speaks OpenID Connect: the code flow of a public client, refresh and revocation. */
export const identityProvider = {
  authorize: async (request: AuthorizationRequest): Promise<Authorization> => {
    const { clientId, redirectUrl, additionalHeaders } = request;
    // The second of two quick presses.
    if (isPreparing) throw new IdentityError('authorization_cancelled', 'A page is on its way');
    isPreparing = true;
    const { authorization, endpoints, url, browserPackage } = await prepare(request).finally(
      () => (isPreparing = false),
    );
    const end = await showPage(url, redirectUrl, browserPackage);
    if (end.type !== 'success') throw new IdentityError('authorization_cancelled', end.type);
    const answer = authorization.parseReturnUrl(end.url);
    if (answer.type === 'error' && answer.params.error !== 'access_denied') {
      throw new IdentityError('authorization_failed', String(answer.error?.message));
    }
    if (answer.type !== 'success') throw new IdentityError('authorization_cancelled', answer.type);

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
      additionalHeaders,
    );
    const tokens = readTokens(response);
    // Opened while the answer was on its way, it could only sign in somebody else.
    closePage();
    return { ...tokens, additionalParameters };
  },

  /** Whether an authorization has begun and not yet come back from its page. */
  isBusy: () => isPreparing || closePage !== nothing,
  /** Ends an authorization whose page is still open. */
  leave: () => closePage(),

  refresh: async ({
    issuer,
    clientId,
    redirectUrl,
    scopes,
    refreshToken,
  }: Client & { scopes: string[]; refreshToken: string }): Promise<Tokens> => {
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
