// node --jitless scripts/phone/start.mjs BUNDLE [CACHE]: starts the app as a phone does, until it
// invites to sign in. What would end the app there ends this with 1. CACHE keeps the compiled code:
// the next start then takes as long as on a phone, which gets it compiled and does not do more.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import vm from 'node:vm';

import { createPhone } from './phone.mjs';

const TIME_LIMIT = 20_000;

const [bundle, cache] = process.argv.slice(2);
const cachedData = cache && existsSync(cache) ? readFileSync(cache) : undefined;
const script = new vm.Script(readFileSync(bundle, 'utf8'), { filename: bundle, cachedData });

const phone = createPhone({ plainTexts: new Map([['@TIVRA_onBoardingHasBeenShown', 'true']]) });
const begin = performance.now();
phone.start(script);
while (!phone.screen.has('tivra-sign-in')) {
  if (performance.now() - begin > TIME_LIMIT) throw new Error('The app does not invite to sign in');
  await wait(5);
}
console.log(`The app invites to sign in after ${(performance.now() - begin).toFixed(0)} ms`);
if (cache && !cachedData) writeFileSync(cache, script.createCachedData());
process.exit();
