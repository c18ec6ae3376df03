// node --jitless scripts/phone/start.mjs BUNDLE CACHE: how long a phone's app takes until it invites
// to sign in. The first time writes the compiled code to CACHE; the next ones take it from there and
// interpret it, as phones do.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

import { createPhone, readBundle } from './phone.mjs';

const [bundle, cache] = process.argv.slice(2);
const isCompiled = existsSync(cache);
const script = readBundle(bundle, isCompiled ? readFileSync(cache) : undefined);

const phone = createPhone();
const begin = performance.now();
phone.start(script);
await phone.waitFor('tivra-sign-in');
console.log(`${(performance.now() - begin).toFixed(0)} ms`);
if (!isCompiled) writeFileSync(cache, script.createCachedData());
process.exit();
