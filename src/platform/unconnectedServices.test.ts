import { recordEvent } from '@/platform/eventRecorder';

import { appAnalytics } from './appAnalytics.native';
import { crashReporter } from './crashReporter.native';
import { customerEngagement } from './customerEngagement.native';
import { productAnalytics } from './productAnalytics.native';
import { remoteConfigService } from './remoteConfigService.native';
import { survey } from './survey.native';

jest.mock('@/platform/eventRecorder');

// The libraries don't work without their native side.
jest.mock('@/platform/braze', () => ({}));
jest.mock('@amplitude/analytics-react-native', () => ({}));
jest.mock('@react-native-firebase/analytics', () => ({}));
jest.mock('@react-native-firebase/crashlytics', () => ({}));
jest.mock('@react-native-firebase/remote-config', () => ({}));
jest.mock('@screeb/react-native', () => ({}));

test('records the calls to third-party services whose libraries are not built in', async () => {
  await productAnalytics.init('');
  productAnalytics.identify({ id: '7' });
  survey.start({ android: '', ios: '' }, '7');
  customerEngagement.changeUser('7');
  await appAnalytics.logEvent('purchase', { amount: 20 });
  crashReporter.recordError(new Error('lost'), 'Session');
  await remoteConfigService.setDefaults({ apiHealth: '{}' });

  expect(remoteConfigService.getText('apiHealth')).toBe('{}');
  expect(jest.mocked(recordEvent).mock.calls).toEqual([
    ['amplitude', 'init', 'init'],
    ['amplitude', 'identify', 'identify', { id: '7' }],
    ['screeb', 'start', '7'],
    ['braze', 'user', '7'],
    ['firebase', 'event', 'purchase', { amount: 20 }],
    ['crashlytics', 'error', 'Session', { message: 'Error: lost' }],
  ]);
});
