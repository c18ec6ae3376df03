import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'tivra',
  slug: 'tivra',
  version: '1.0.0',
  orientation: 'portrait',
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single' },
};

export default config;
