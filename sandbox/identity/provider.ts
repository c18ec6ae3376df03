import type { IncomingMessage, ServerResponse } from 'node:http';

import { createLocalJWKSet, exportJWK, generateKeyPair, jwtVerify } from 'jose';
import {
  interactionPolicy,
  Provider,
  type Configuration,
  type InteractionResults,
} from 'oidc-provider';

import type { Journal } from '../control/journal.ts';
import { people } from '../gateway/people.ts';
import { readBody, sendHtml, type Handler } from '../http.ts';
import { IdentityStore } from './adapter.ts';
import { changePage } from './changePage.ts';
import { consentPage } from './consentPage.ts';
import { Credentials } from './credentials.ts';
import { signInPage } from './signInPage.ts';
import { usedLinkPage } from './usedLinkPage.ts';

const basePath = '/identity';
const clientId = 'duvi-zedo-zer';
const phoneRedirectUri = 'com.tivra.local.auth://oauth';
const scopes = [
  'openid',
  'profile',
  'from-beneficiary',
  'invitation',
  'offline_access',
  'reset-password',
  'denied-tracking',
];
const extraParams = [
  'is_mobile',
  'device_biometry_available',
  'denied-tracking',
  'amp_device_id',
  'locale',
  'login',
  'invitation',
  'reset-password',
  'from-beneficiary',
];

export type IdentitySettings = {
  /** Seconds for which new access tokens are valid. */
  accessTokenTtl: number;
  /** `biometry_registration` in the redirect: "true", "false", "unavailable" or absent. */
  biometryRegistration?: string;
  /** Issue a refresh token only if the app has asked for consent. */
  isConsentNeeded: boolean;
};

const initialSettings: IdentitySettings = { accessTokenTtl: 3600, isConsentNeeded: false };

/** The single-use token of an invitation or password link; empty without one. */
const readLinkToken = (params?: Record<string, unknown>) =>
  String(params?.invitation ?? params?.['reset-password'] ?? '');

type Identity = {
  handle: Handler;
  /** Resolves to the token's person, or null if it is invalid. */
  verifyAccessToken: (token: string) => Promise<string | null>;
  configure: (settings: Partial<IdentitySettings>) => void;
  /** Invalidates all access tokens issued so far, as a key rotation would. */
  expireAccessTokens: () => void;
  revokeRefreshTokens: () => void;
  listValid: IdentityStore['listValid'];
  issueSingleUseToken: Credentials['issueToken'];
  reset: () => void;
};

/** A real OpenID Connect provider: code flow with PKCE, refresh and revocation, JWT access tokens. */
export async function createIdentity(
  baseUrl: string,
  journal: Journal,
  savePhoneNumber: (personId: string, phoneNumber: string) => void,
): Promise<Identity> {
  const issuer = `${baseUrl}${basePath}`;
  const audience = `${baseUrl}/gateway`;
  const store = new IdentityStore();
  const credentials = new Credentials();
  let settings = { ...initialSettings };
  let generation = 1;

  const { privateKey } = await generateKeyPair('RS256', { extractable: true });
  const key = { ...(await exportJWK(privateKey)), kid: 'sandbox', alg: 'RS256', use: 'sig' };
  const keySet = createLocalJWKSet({
    keys: [{ kty: key.kty, n: key.n, e: key.e, kid: key.kid, alg: key.alg, use: key.use }],
  });

  const { Check, base } = interactionPolicy;
  const policy = base();
  // Signing in implies consent, even for native clients; after that, only `prompt=consent` asks.
  policy.get('consent')?.checks.clear();
  policy
    .get('consent')
    ?.checks.add(
      new Check('consent_requested', 'The app requests consent.', ({ oidc }) =>
        Boolean(oidc.prompts.has('consent') && !oidc.result?.consent),
      ),
    );
  // A remembered user skips the sign-in page, unless the request names another user or comes from a
  // link.
  policy.get('login')?.checks.add(
    new Check('other_user', 'Another user may want to sign in.', ({ oidc }) => {
      const { params, result, session } = oidc;
      const remembered = people.find(({ id }) => id === session?.accountId);
      const isOtherUserRequested = Boolean(params?.login) && params?.login !== remembered?.login;
      return !result?.login && (isOtherUserRequested || Boolean(readLinkToken(params)));
    }),
  );

  /** The web app's own pages, on the sandbox's origin or on localhost. */
  const isAppUrl = (url: string) => {
    if (!URL.canParse(url)) return false;
    const { hostname, origin } = new URL(url);
    return origin === new URL(baseUrl).origin || hostname === 'localhost';
  };

  const configuration: Configuration = {
    adapter: store.adapter,
    clients: [
      {
        client_id: clientId,
        application_type: 'native',
        token_endpoint_auth_method: 'none',
        grant_types: ['authorization_code', 'refresh_token'],
        response_types: ['code'],
        redirect_uris: [phoneRedirectUri],
      },
    ],
    jwks: { keys: [key] },
    cookies: { keys: ['sandbox'] },
    scopes,
    extraParams,
    claims: { openid: ['sub'], profile: ['given_name', 'family_name'] },
    pkce: { required: () => true },
    clientBasedCORS: (_ctx, origin) => isAppUrl(origin),
    // Reusing a refresh token after its successor has been used ends the session: it may have been
    // stolen.
    rotateRefreshToken: true,
    // Refresh tokens outlive the provider's session: people stay signed in on their phones.
    expiresWithSession: () => false,
    extraTokenClaims: () => ({ generation }),
    issueRefreshToken: async (_ctx, _client, code) => {
      // The first-party app gets a refresh token without consent, unless a test asks otherwise.
      if (!settings.isConsentNeeded) code.scope = scopes.join(' ');
      return code.scopes.has('offline_access');
    },
    ttl: {
      AccessToken: () => settings.accessTokenTtl,
      AuthorizationCode: 60,
      // Refresh tokens end with their grant, so it has to outlive the last rotated one.
      Grant: 10 * 365 * 86_400,
      IdToken: 3600,
      Interaction: 3600,
      RefreshToken: 90 * 86_400,
      Session: 14 * 86_400,
    },
    interactions: {
      policy,
      url: (_ctx, interaction) => `${basePath}/sign-in/${interaction.uid}`,
    },
    findAccount: (_ctx, id) => ({
      accountId: id,
      claims: () => {
        const person = people.find((person) => person.id === id);
        return { sub: id, given_name: person?.firstName, family_name: person?.lastName };
      },
    }),
    loadExistingGrant: async (ctx) => {
      const grant = new ctx.oidc.provider.Grant({
        clientId: ctx.oidc.client?.clientId,
        accountId: ctx.oidc.session?.accountId,
      });
      grant.addOIDCScope(scopes.join(' '));
      grant.addResourceScope(audience, scopes.join(' '));
      await grant.save();
      return grant;
    },
    features: {
      devInteractions: { enabled: false },
      revocation: {
        enabled: true,
        allowedPolicy: (_ctx, client, token) => token.clientId === client.clientId,
      },
      resourceIndicators: {
        enabled: true,
        defaultResource: () => audience,
        useGrantedResource: () => true,
        getResourceServerInfo: () => ({
          audience,
          scope: scopes.join(' '),
          accessTokenFormat: 'jwt',
          accessTokenTTL: settings.accessTokenTtl,
          jwt: { sign: { alg: 'RS256' } },
        }),
      },
    },
  };

  const provider = new Provider(issuer, configuration);
  // Native clients can register no web page other than localhost, but the sandbox may be reached
  // under another host name.
  provider.Client.prototype.redirectUriAllowed = (uri) =>
    uri === phoneRedirectUri || (isAppUrl(uri) && new URL(uri).pathname === '/oauth');
  provider.on('server_error', (_ctx, error) => console.error('identity:', error));
  provider.use(async (ctx, next) => {
    await next();
    // The redirect reports biometric sign-in next to the code.
    const target = ctx.response.get('location');
    if (settings.biometryRegistration && /[?&]code=/.test(target)) {
      ctx.set('location', `${target}&biometry_registration=${settings.biometryRegistration}`);
    }
  });
  const callback = provider.callback();

  async function handleInteraction(
    request: IncomingMessage,
    response: ServerResponse,
  ): Promise<void> {
    const { params, prompt, uid } = await provider.interactionDetails(request, response);
    const { locale } = params;
    const action = `${basePath}/sign-in/${uid}`;
    const token = readLinkToken(params);
    const change = params.invitation ? 'phone' : 'password';
    const tokenOwner = credentials.ownerOf(token);
    const renderPage = () => {
      if (prompt.name === 'consent') return consentPage({ action, locale });
      if (credentials.isUsed(token)) return usedLinkPage({ action, locale });
      return tokenOwner
        ? changePage({ action, change, locale, personId: tokenOwner })
        : signInPage({ action, params });
    };
    if (request.method !== 'POST') return sendHtml(response, renderPage());
    const finish = (result: InteractionResults) =>
      provider.interactionFinished(request, response, result, { mergeWithLastSubmission: false });
    const form = new URLSearchParams((await readBody(request)).toString('utf8'));
    if (form.has('consent')) return finish({ consent: {} });
    const newValue = form.get(change);
    const isCancelled = form.has('cancel');
    if (!isCancelled && credentials.isUsed(token)) return sendHtml(response, renderPage());
    const person = isCancelled
      ? undefined
      : people.find(({ id }) => id === (tokenOwner ?? form.get('person')));
    if (person && tokenOwner && newValue) {
      if (change === 'phone') savePhoneNumber(tokenOwner, newValue);
      else credentials.setPassword(tokenOwner, newValue);
      journal.add('identity', { event: `${change}Changed`, person: tokenOwner });
    } else if (person && !credentials.isPasswordValid(person.id, form.get('signIn'))) {
      sendHtml(response, changePage({ action, change: 'signIn', locale, personId: person.id }));
      return;
    }
    journal.add('identity', {
      event: person ? 'signIn' : 'signInRefused',
      person: person?.id,
      params,
    });
    if (!person) {
      return finish({ error: 'access_denied', error_description: 'Sign-in was cancelled.' });
    }
    credentials.markUsed(token);
    return finish({ login: { accountId: person.id }, consent: {} });
  }

  return {
    handle: async (request, response) => {
      const path = (request.url ?? '').slice(basePath.length) || '/';
      if (request.method === 'POST' && /^\/token(\/revocation)?/.test(path)) {
        journal.add('identity', { event: path === '/token' ? 'token' : 'revocation' });
      }
      if (path.startsWith('/sign-in/')) return handleInteraction(request, response);
      Object.assign(request, { originalUrl: request.url });
      request.url = path;
      return callback(request, response) as Promise<void>;
    },
    verifyAccessToken: async (token) => {
      try {
        const { payload } = await jwtVerify(token, keySet, {
          issuer,
          audience,
          currentDate: new Date(Date.now()),
        });
        return payload.sub && payload.generation === generation ? payload.sub : null;
      } catch {
        return null;
      }
    },
    configure: (changes) => {
      settings = { ...settings, ...changes };
    },
    expireAccessTokens: () => {
      generation += 1;
    },
    revokeRefreshTokens: () => store.revokeRefreshTokens(),
    listValid: () => store.listValid(),
    issueSingleUseToken: credentials.issueToken,
    reset: () => {
      credentials.clear();
      settings = { ...initialSettings };
      store.clear();
    },
  };
}
