// node --jitless timeOnPhone.mjs BUNDLE CACHE WHAT [SAVED]: measures the CPU milliseconds until a
// phone's bundle shows WHAT, a test id or a text. The first run writes the compiled code to CACHE;
// later ones interpret it from there, as phones do. SAVED is a file written by `saveOnPhone.mjs`.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

import { createPhone, readBundle } from '../phone/phone.mjs';

const [bundle, cache, awaited, saved] = process.argv.slice(2);
const isCompiled = existsSync(cache);
const script = readBundle(bundle, isCompiled ? readFileSync(cache) : undefined);

const phone = createPhone({ saved: saved && JSON.parse(readFileSync(saved, 'utf8')) });
phone.onFrame(() => {
  if (!phone.find(awaited)) return;
  const { user, system } = process.threadCpuUsage(begin);
  console.log((user + system) / 1000);
  if (!isCompiled) writeFileSync(cache, script.createCachedData());
  process.exit();
});
const begin = process.threadCpuUsage();
phone.start(script);
