// `npm run phones`: whether the app works on both systems, as far as a computer can tell.
import { join } from 'node:path';

import { buildPhones } from './build-phones.mjs';
import { installPackages, node, run } from './setup.mjs';

await installPackages();
for (const { system, bundle } of buildPhones()) {
  console.log(`── ${system}`);
  run(node, [join('scripts', 'phone', 'journey.mjs'), system, bundle]);
}
