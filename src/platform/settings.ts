import { deployment } from './deployment';
import type { Settings } from './settings.types';

const origin = typeof location === 'undefined' ? 'http://localhost' : location.origin;

export const settings: Settings = {
  ...deployment,
  sandboxUrl: origin,
  identityRedirectUrl: `${origin}/oauth`,
};
