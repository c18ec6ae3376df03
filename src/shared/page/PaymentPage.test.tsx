import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, Text } from 'react-native';

import { system } from '@/platform/system';
import { WebView } from '@/platform/WebView';

import { renderScreen } from '../testing';
import { PaymentPage } from './PaymentPage';

jest.mock('@/platform/WebView', () => ({ WebView: jest.fn(() => null) }));

afterEach(() => jest.restoreAllMocks());

test('uncovers and keeps a page that never finishes loading', async () => {
  jest.useFakeTimers();
  await renderScreen(
    <PaymentPage url="https://bank.example" shouldOpen={() => true} cover={<Text>Wait</Text>} />,
  );
  await act(() => jest.advanceTimersByTimeAsync(19_000));
  expect(screen.getByText('Wait')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  jest.useRealTimers();
  expect(screen.queryByText('Wait')).toBeNull();
  expect(jest.mocked(WebView).mock.lastCall?.[0].url).toBe('https://bank.example');
});

test.each([
  { osVersion: '8.1.0', room: 300 },
  { osVersion: '10', room: 0 },
])('Android $osVersion: the keyboard covers no field', async ({ osVersion, room }) => {
  jest.replaceProperty(system, 'os', 'android');
  jest.replaceProperty(system, 'osVersion', osVersion);
  await renderScreen(
    <PaymentPage url="https://bank.example" shouldOpen={() => true} cover={<Text>Wait</Text>} />,
  );
  await act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }));
  const page = screen.getByText('Wait').parent?.parent;
  expect(StyleSheet.flatten(page?.props.style)).toMatchObject({ paddingBottom: room });
});
