import { AuthRequest } from 'expo-auth-session';

import { ask } from '@/platform/ask';
import { signInBrowser } from '@/platform/signInBrowser';
import type { CustomTabBrowser } from '@/platform/signInBrowser.types';
import { signInPage, type Answer, type PageRequest } from '@/platform/signInPage';

export type { Answer };

type Client = { issuer: string; clientId: string; redirectUrl: string };

export type AuthorizationRequest = Client &
  PageRequest & {
    scopes: string[];
    additionalHeaders: Record<string, string>;
    /** Android: the browsers that may show the page; any may when absent. */
    androidAllowCustomTabs?: readonly CustomTabBrowser[];
    /** What `findAnswer` has found: no page is opened. */
    answer?: Answer;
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

/** A silent provider fails too, at last. */
const TIME_LIMIT = 15_000;

type Endpoints = {
  authorizationEndpoint: string;
  tokenEndpoint: string;
  /** Not every provider has one. */
  revocationEndpoint?: string;
};

const knownEndpoints = new Map<string, Endpoints>();

async function findEndpoints(issuer: string): Promise<Endpoints> {
  const known = knownEndpoints.get(issuer);
  if (known) return known;
  try {
    const url = `${issuer.replace(/\/$/, '')}/.well-known/openid-configuration`;
    const document = await ask(url, {}, TIME_LIMIT, (response) => response.json());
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

/**
 * Only "invalid_grant" says that a code or a token is no good. The rest is trouble on the way, or
 * refuses the app: a slip at the provider must not sign everybody out.
 */
function readRefusal(text: string, refusal: IdentityErrorCode): IdentityErrorCode {
  try {
    const reason = JSON.parse(text)?.error;
    if (reason === 'invalid_grant') return refusal;
    if (reason === 'invalid_scope') return reason;
  } catch {
    // Not the provider's own answer.
  }
  return 'network_error';
}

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
  const { isOk, text } = await ask(url, options, TIME_LIMIT, read).catch((error: unknown) => {
    throw new IdentityError('network_error', String(error));
  });
  if (isOk) return text;
  throw new IdentityError(readRefusal(text, refusal), text);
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

/** Between a press and the page, and between its answer and the tokens. */
let isAtWork = false;

async function keepBusy<Value>(work: Promise<Value>): Promise<Value> {
  isAtWork = true;
  return work.finally(() => (isAtWork = false));
}

async function prepare(request: AuthorizationRequest) {
  if (await signInPage.showAgain(request)) {
    throw new IdentityError('authorization_cancelled', 'The page that was left open goes on');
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
    state: request.answer?.state,
  });
  authorization.codeVerifier = request.answer?.codeVerifier;
  const url = await authorization.makeAuthUrlAsync(endpoints);
  return { authorization, endpoints, page: { url, browserPackage } };
}

/** Speaks OpenID Connect: the code flow of a public client, refresh and revocation. */
export const identityProvider = {
  authorize: async (request: AuthorizationRequest): Promise<Authorization> => {
    const { clientId, redirectUrl, additionalHeaders } = request;
    // Such as the second of two quick presses.
    if (isAtWork) {
      throw new IdentityError('authorization_cancelled', 'Another sign-in is on its way');
    }
    const { authorization, endpoints, page } = await keepBusy(prepare(request));
    const link = request.answer?.link ?? (await signInPage.show(authorization, page, request));
    if (!link) throw new IdentityError('authorization_cancelled', 'The page was left');
    const answer = authorization.parseReturnUrl(link);
    if (answer.type === 'error' && answer.params.error !== 'access_denied') {
      throw new IdentityError('authorization_failed', String(answer.error?.message));
    }
    if (answer.type !== 'success') throw new IdentityError('authorization_cancelled', answer.type);

    const { code = '', state: _state, iss: _iss, ...additionalParameters } = answer.params;
    const response = await keepBusy(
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
    // Opened while the answer was on its way, it could only sign in somebody else.
    signInPage.close();
    return { ...tokens, additionalParameters };
  },

  findAnswer: signInPage.findAnswer,
  /** Whether an authorization has begun and not ended; whoever has left its page may begin another. */
  isBusy: () => isAtWork || signInPage.isOpen(),
  /** Ends an authorization whose page may still answer. */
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
      // Without any, it asks for those that were granted.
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
