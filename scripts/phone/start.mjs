// node --jitless scripts/phone/start.mjs BUNDLE CACHE WHAT: the processor's milliseconds until a phone's
// app shows WHAT, an id or a text. The first time writes the compiled code to CACHE; the next ones
// take it from there and interpret it, as phones do.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

import { createPhone, readBundle } from './phone.mjs';

const [bundle, cache, awaited] = process.argv.slice(2);
const isCompiled = existsSync(cache);
const script = readBundle(bundle, isCompiled ? readFileSync(cache) : undefined);

const phone = createPhone();
const begin = process.threadCpuUsage();
phone.start(script);
await phone.waitFor(awaited);
const { user, system } = process.threadCpuUsage(begin);
console.log((user + system) / 1000);
if (!isCompiled) writeFileSync(cache, script.createCachedData());
process.exit();
