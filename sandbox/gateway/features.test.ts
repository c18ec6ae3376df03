import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { features } from './features.ts';

test('features.ts registers every feature folder', () => {
  expect(Object.keys(features).sort()).toEqual(readdirSync(join(__dirname, 'features')).sort());
});
