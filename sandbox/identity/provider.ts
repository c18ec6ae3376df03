import type { IncomingMessage, ServerResponse } from 'node:http';

import { createLocalJWKSet, exportJWK, generateKeyPair, jwtVerify } from 'jose';
import { interactionPolicy, Provider, type Configuration } from 'oidc-provider';

import type { Journal } from '../control/journal.ts';
import { people } from '../gateway/people.ts';
import { readBody, sendHtml, type Handler } from '../http.ts';
import { IdentityStore } from './adapter.ts';
import { changePage } from './changePage.ts';
import { Credentials } from './credentials.ts';
import { signInPage } from './signInPage.ts';

const mount = '/identity';
const clientId = 'duvi-zedo-zer';
const phoneReturn = 'com.tivra.local.auth://oauth';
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
  /** What the provider says of biometric sign-in: "true", "false", "unavailable" or nothing. */
  biometryRegistration?: string;
};

const initialSettings: IdentitySettings = { accessTokenTtl: 3600 };

export type Identity = {
  handle: Handler;
  /** The person an access token speaks for, or null when it is no good. */
  verifyAccessToken: (token: string) => Promise<string | null>;
  configure: (settings: Partial<IdentitySettings>) => void;
  /** Access tokens issued until now stop working, as after a change of keys. */
  expireAccessTokens: () => void;
  endRefreshTokens: () => void;
  valid: IdentityStore['valid'];
  issueSingleUseToken: Credentials['issueToken'];
  reset: () => void;
};

/** A real OpenID Connect provider: code flow with PKCE, refresh and revocation, JWT access tokens. */
export async function createIdentity(
  baseUrl: string,
  journal: Journal,
  savePhoneNumber: (personId: string, phoneNumber: string) => void,
): Promise<Identity> {
  const issuer = `${baseUrl}${mount}`;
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

  // Signing in is consent enough here, for phones too.
  const policy = interactionPolicy.base();
  policy.get('consent')?.checks.clear();
  // Whoever comes back chooses again: people here change roles all the time.
  policy
    .get('login')
    ?.checks.add(
      new interactionPolicy.Check('every_time', 'The person must be chosen.', (ctx) =>
        ctx.oidc.result?.login
          ? interactionPolicy.Check.NO_NEED_TO_PROMPT
          : interactionPolicy.Check.REQUEST_PROMPT,
      ),
    );

  /** The app's pages in the browser, under the sandbox's address or as this computer's own. */
  const isOwnPage = (url: string) => {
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
        redirect_uris: [phoneReturn],
      },
    ],
    jwks: { keys: [key] },
    cookies: { keys: ['sandbox'] },
    scopes,
    extraParams,
    claims: { openid: ['sub'], profile: ['given_name', 'family_name'] },
    pkce: { required: () => true },
    clientBasedCORS: (_ctx, origin) => isOwnPage(origin),
    // Each one is good for a single use; a second one ends the session, as a theft would.
    rotateRefreshToken: true,
    // People stay signed in on their phones long after they have closed the provider's pages.
    expiresWithSession: () => false,
    extraTokenClaims: () => ({ generation }),
    // The product's own app gets lasting access without a page that asks for consent.
    issueRefreshToken: async (_ctx, client, code) => {
      code.scope = scopes.join(' ');
      return client.grantTypeAllowed('refresh_token');
    },
    ttl: {
      AccessToken: () => settings.accessTokenTtl,
      AuthorizationCode: 60,
      // Each refresh token is good for as long as it says, also the last of many.
      Grant: 10 * 365 * 86_400,
      IdToken: 3600,
      Interaction: 3600,
      RefreshToken: 90 * 86_400,
      Session: 3600,
    },
    interactions: {
      policy,
      url: (_ctx, interaction) => `${mount}/sign-in/${interaction.uid}`,
    },
    findAccount: (_ctx, id) => ({
      accountId: id,
      claims: () => {
        const person = people.find((one) => one.id === id);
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
  // Registered addresses of a phone's client may not be web pages of other computers, but the
  // network may know this one under another name.
  provider.Client.prototype.redirectUriAllowed = (uri) =>
    uri === phoneReturn || (isOwnPage(uri) && new URL(uri).pathname === '/oauth');
  provider.on('server_error', (_ctx, error) => console.error('identity:', error));
  provider.use(async (ctx, next) => {
    await next();
    // The provider tells the app about biometric sign-in beside the code.
    const target = ctx.response.get('location');
    if (settings.biometryRegistration && /[?&]code=/.test(target)) {
      ctx.set('location', `${target}&biometry_registration=${settings.biometryRegistration}`);
    }
  });
  const callback = provider.callback();

  async function answerSignIn(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { params, uid } = await provider.interactionDetails(request, response);
    const action = `${mount}/sign-in/${uid}`;
    const tokenId = String(params.invitation ?? params['reset-password']);
    const change = params.invitation ? 'phone' : 'password';
    const owner = credentials.ownerOf(tokenId);
    if (request.method !== 'POST') {
      const page = owner
        ? changePage({ action, change, locale: params.locale, personId: owner })
        : signInPage({ action, params });
      sendHtml(response, page);
      return;
    }
    const form = new URLSearchParams((await readBody(request)).toString('utf8'));
    const value = form.get(change);
    const isLeaving = form.has('cancel');
    const person = isLeaving
      ? undefined
      : people.find(({ id }) => id === (owner ?? form.get('person')));
    if (person && owner && value) {
      credentials.spend(tokenId);
      if (change === 'phone') savePhoneNumber(owner, value);
      else credentials.setPassword(owner, value);
      journal.add('identity', { event: `${change}Changed`, person: owner });
    } else if (person && !credentials.opens(person.id, form.get('signIn'))) {
      const { id: personId } = person;
      sendHtml(response, changePage({ action, change: 'signIn', locale: params.locale, personId }));
      return;
    }
    journal.add('identity', {
      event: person ? 'signIn' : 'signInRefused',
      person: person?.id,
      params,
    });
    const result = person
      ? { login: { accountId: person.id, remember: false }, consent: {} }
      : { error: 'access_denied', error_description: 'Sign-in was cancelled.' };
    await provider.interactionFinished(request, response, result, {
      mergeWithLastSubmission: false,
    });
  }

  return {
    handle: async (request, response) => {
      const path = (request.url ?? '').slice(mount.length) || '/';
      if (request.method === 'POST' && /^\/token(\/revocation)?/.test(path)) {
        journal.add('identity', { event: path === '/token' ? 'token' : 'revocation' });
      }
      if (path.startsWith('/sign-in/')) return answerSignIn(request, response);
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
    endRefreshTokens: () => store.endRefreshTokens(),
    valid: () => store.valid(),
    issueSingleUseToken: credentials.issueToken,
    reset: () => {
      credentials.clear();
      settings = { ...initialSettings };
      store.clear();
    },
  };
}
