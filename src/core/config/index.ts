import { settings } from '@/platform/settings';
import type { Profile } from '@/platform/settings.types';
import { system } from '@/platform/system';

import { createConfig, type Config } from './createConfig';

/** The build profile, by which one code base serves six environments. */
export const ProfileManager: { readonly PROFILE: Profile } = { PROFILE: settings.profile };

export const config: Config = createConfig(settings, system.os);

export type { Config } from './createConfig';
export type { RemoteConfigKey, RemoteConfigRecords } from './remoteDefaults';
