import Constants from 'expo-constants';

import { profiles, type DeploymentSettings } from '@/platform/settings.types';

type Extra = Partial<Record<keyof DeploymentSettings | 'sandboxUrl', string>>;

const extra: Extra = Constants.expoConfig?.extra ?? {};

/** The settings of this build (app.config.ts). Without a profile, it is a local one. */
export const deployment = {
  ...extra,
  profile: profiles.find((profile) => profile === extra.profile) ?? 'local',
};
