// node saveOnPhone.mjs BUNDLE FILE LUNCHES: signs Camille in on a phone, after so many more
// lunches, opens her home and writes the phone's storage to FILE.
import { writeFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';

import { startSandbox } from '../../sandbox/server.ts';
import { createPhone, readBundle } from '../phone/phone.mjs';

/** The cache is persisted with a delay. */
const PERSIST_DELAY = 3000;

const [bundle, file, lunches] = process.argv.slice(2);
const sandbox = await startSandbox({ port: 0, app: { folder: '' } });
// Exceeds her daily limit: the refused payment only makes the list longer.
const body = JSON.stringify({ person: 'camille', euros: 99 });
for (let count = 0; count < Number(lunches); count += 1) {
  const { ok } = await fetch(`${sandbox.url}/control/gateway/pay-lunch`, { method: 'POST', body });
  if (!ok) throw new Error('The lunch payment failed.');
}

const phone = createPhone({ sandboxUrl: sandbox.url, person: 'camille' });
phone.start(readBundle(bundle));
await phone.waitFor('anywhere');
await phone.press('tivra-sign-in');
await phone.waitFor('tivra-purchase-see-all-transactions-cta');

let saved;
do {
  saved = JSON.stringify(phone.save());
  await wait(PERSIST_DELAY);
} while (saved !== JSON.stringify(phone.save()));
writeFileSync(file, saved);
process.exit();
