import Constants from 'expo-constants';

import { profiles, type DeploymentSettings } from '@/platform/settings.types';

type Extra = Partial<Record<keyof DeploymentSettings | 'sandboxUrl', string>>;

const extra: Extra = Constants.expoConfig?.extra ?? {};

/** The settings that the build carries (app.config.ts); a build that names no profile is local. */
export const deployment = {
  ...extra,
  profile: profiles.find((profile) => profile === extra.profile) ?? 'local',
};
