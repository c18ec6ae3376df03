import { deployment } from '@/platform/deployment';
import type { Settings } from '@/platform/settings.types';

const origin = typeof location === 'undefined' ? 'http://localhost' : location.origin;

export const settings: Settings = {
  ...deployment,
  sandboxUrl: origin,
  identityRedirectUrl: `${origin}/oauth`,
};
