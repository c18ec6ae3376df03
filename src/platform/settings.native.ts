import { Platform } from 'react-native';

import { deployment } from '@/platform/deployment';
import type { Settings } from '@/platform/settings.types';

// Android's emulator reaches its host computer at a special address.
const sandboxHost = Platform.OS === 'android' ? '10.0.2.2' : 'localhost';

export const settings: Settings = {
  ...deployment,
  sandboxUrl: deployment.sandboxUrl ?? `http://${sandboxHost}:4400`,
  identityRedirectUrl: deployment.identityRedirectUrl ?? 'com.tivra.local.auth://oauth',
};
