// node --jitless timeOnPhone.mjs BUNDLE CACHE WHAT [SAVED]: measures the CPU milliseconds until a
// phone's bundle shows WHAT, a test id or a text. The first run writes the compiled code to CACHE;
// later ones interpret it from there, as phones do. SAVED is a file written by `saveOnPhone.mjs`.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

import { createPhone, readBundle } from '../phone/phone.mjs';

const [bundle, cacheFile, what, savedFile] = process.argv.slice(2);
const isCompiled = existsSync(cacheFile);
const script = readBundle(bundle, isCompiled ? readFileSync(cacheFile) : undefined);

const phone = createPhone({ saved: savedFile && JSON.parse(readFileSync(savedFile, 'utf8')) });
phone.onFrame(() => {
  if (!phone.find(what)) return;
  const { user, system } = process.threadCpuUsage(start);
  console.log((user + system) / 1000);
  if (!isCompiled) writeFileSync(cacheFile, script.createCachedData());
  process.exit();
});
const start = process.threadCpuUsage();
phone.start(script);
