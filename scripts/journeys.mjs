import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { buildWeb } from './build-web.mjs';
import { installBrowser, node, root, run } from './setup.mjs';

const allJourneys = () =>
  readdirSync(join(root, 'e2e'))
    .filter((name) => name.endsWith('.e2e.ts'))
    .map((name) => join('e2e', name));

/** Runs the given journeys, or all of them, against the built app in a real browser. */
export function runJourneys(files = []) {
  const browser = installBrowser();
  buildWeb();
  const journeys = files.length > 0 ? files : allJourneys();
  // Journeys import the app's texts, and the root package.json has no `type`.
  const options = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', '--test-concurrency=3'];
  run(node, ['--test', ...options, ...journeys], { env: { TIVRA_BROWSER: browser } });
}
