import { identityProvider } from './identityProvider';

const client = { issuer: 'https://id.example', clientId: 'app', redirectUrl: 'app://oauth' };
const description = { token_endpoint: 'https://id.example/token' };

test.each([
  [400, '{"error":"invalid_grant"}', 'token_refresh_failed'],
  [400, '{"error":"temporarily_unavailable"}', 'network_error'],
  [401, '<h1>Sign in to the hotel</h1>', 'network_error'],
  [200, '<h1>Welcome to the hotel</h1>', 'network_error'],
  [200, '{"token_type":"Bearer"}', 'network_error'],
])('a refresh answered with %i %s: %s', async (status, body, code) => {
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (url) =>
      url === description.token_endpoint
        ? new Response(body, { status })
        : new Response(JSON.stringify(description)),
    );
  const refresh = identityProvider.refresh({ ...client, scopes: [], refreshToken: 'token' });
  await expect(refresh).rejects.toMatchObject({ code });
});
