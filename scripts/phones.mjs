// `npm run phones`: tests the app on both systems, as far as possible without a phone.
import { join } from 'node:path';

import { buildPhones } from './build-phones.mjs';
import { installPackages, node, run } from './setup.mjs';

await installPackages();
const phones = buildPhones();
for (const { system, bundle } of phones) {
  console.log(`── ${system}`);
  run(node, [join('scripts', 'phone', 'journey.mjs'), system, bundle]);
}
console.log('── Calls until readable');
const options = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON'];
const bundles = phones.map(({ bundle }) => bundle);
run(node, [...options, join('scripts', 'bench', 'phones.ts'), ...bundles]);
