const name = 'TIVRA_IDENTITY_REDIRECT_URL';

afterEach(() => delete process.env[name]);

function readSchemes(redirectUrl: string): unknown {
  process.env[name] = redirectUrl;
  let schemes: unknown;
  jest.isolateModules(() => {
    schemes = require('../app.config').default.scheme;
  });
  return schemes;
}

test('uses a custom URL scheme for the sign-in redirect, and rejects https', () => {
  expect(readSchemes('com.tivra.auth:/oauth')).toContain('com.tivra.auth');
  expect(() => readSchemes('https://app.tivra.example/oauth')).toThrow(name);
});
