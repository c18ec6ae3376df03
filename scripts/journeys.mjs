import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { buildWeb } from './build-web.mjs';
import { installBrowser, node, root, run } from './setup.mjs';

const allJourneys = () =>
  readdirSync(join(root, 'e2e'))
    .filter((name) => name.endsWith('.e2e.ts'))
    .map((name) => join('e2e', name));

/** Walks through the built app in a real browser; all journeys unless some are named. */
export function runJourneys(files = []) {
  const browser = installBrowser();
  buildWeb();
  const journeys = files.length > 0 ? files : allJourneys();
  // The app's sources, whose texts are read, say nothing of the kind of their modules.
  const options = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', '--test-concurrency=3'];
  run(node, ['--test', ...options, ...journeys], { env: { TIVRA_BROWSER: browser } });
}
