// node countOnPhone.mjs BUNDLE WHAT [SAVED]: counts the calls in a phone's bundle until it shows
// WHAT, a test id or a text. SAVED is a file written by `saveOnPhone.mjs`.
import { readFileSync } from 'node:fs';
import inspector from 'node:inspector';

import { createPhone, readBundle } from '../phone/phone.mjs';
import { sumCalls } from './calls.ts';

const [bundle, what, savedFile] = process.argv.slice(2);
const session = new inspector.Session();
session.connect();
session.post('Profiler.enable');
session.post('Profiler.startPreciseCoverage', { callCount: true });

const phone = createPhone({ saved: savedFile && JSON.parse(readFileSync(savedFile, 'utf8')) });
phone.onFrame(() => {
  if (!phone.find(what)) return;
  session.post('Profiler.takePreciseCoverage', (_error, { result }) => {
    console.log(sumCalls(result, bundle));
    process.exit();
  });
});
phone.start(readBundle(bundle));
