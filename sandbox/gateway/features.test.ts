import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { features } from './features.ts';

test('every feature that has a folder is served: features.ts names it', () => {
  expect(Object.keys(features).sort()).toEqual(readdirSync(join(__dirname, 'features')).sort());
});
