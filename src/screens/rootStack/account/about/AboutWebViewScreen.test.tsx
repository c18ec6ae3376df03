import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';

import { config } from '@/core/config';
import type { WebViewProps } from '@/platform/WebView.types';
import { ThemeProvider } from '@tivra-uikit';

import type { AccountStackParams } from '../routes';
import { AboutWebViewScreen } from './AboutWebViewScreen';

let webView: WebViewProps;
jest.mock('@/platform/WebView', () => ({
  WebView: (props: WebViewProps) => {
    webView = props;
    return null;
  },
}));

const credentials = { username: 'reader', password: 'of drafts' };
const Stack = createNativeStackNavigator<AccountStackParams>();

beforeEach(async () => {
  jest.replaceProperty(config, 'urlCredentials', credentials);
  jest.replaceProperty(config.legalUrls, 'PRIVACY', 'https://www.tivra.example/privacy');
  await render(
    <ThemeProvider>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name="AboutWebView"
            component={AboutWebViewScreen}
            initialParams={{ type: 'PRIVACY' }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </ThemeProvider>,
  );
});

/** Asks the screen for permission to navigate, as the web view does. */
async function requestNavigation(address: string, isMainFrame = true) {
  let isAllowed = false;
  await act(async () => {
    isAllowed = webView.shouldOpen(address, isMainFrame);
  });
  return isAllowed;
}

test('shows a spinner until the page has loaded', async () => {
  expect(webView.url).toBe('https://www.tivra.example/privacy');
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  await act(async () => webView.onLoad());
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('sends the credentials only to the configured site', async () => {
  expect(webView.credentials).toEqual(credentials);
  expect(await requestNavigation('https://www.tivra.example/cookies')).toBe(true);
  expect(await requestNavigation('https://films.example/embedded', false)).toBe(true);
  expect(webView.credentials).toEqual(credentials);

  for (const other of ['https://www.tivra.example.evil.example/', 'http://www.tivra.example/']) {
    expect(await requestNavigation(other)).toBe(false);
    expect(webView).toMatchObject({ url: other, credentials: undefined });
    expect(await requestNavigation(other)).toBe(true);

    expect(await requestNavigation('https://www.tivra.example/privacy')).toBe(false);
    expect(webView.credentials).toEqual(credentials);
  }
});
