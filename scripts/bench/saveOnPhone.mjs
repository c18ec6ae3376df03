// node saveOnPhone.mjs BUNDLE FILE LUNCHES: Camille, who has paid so many more lunches, signs in on a
// phone and looks at her home. FILE gets what the phone has stored.
import { writeFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';

import { startSandbox } from '../../sandbox/server.ts';
import { createPhone, readBundle } from '../phone/phone.mjs';

/** Answers are stored a moment after they have come. */
const QUIET = 3000;

const [bundle, file, lunches] = process.argv.slice(2);
const sandbox = await startSandbox({ port: 0, app: { folder: '' } });
// Each is more than she has left for a day, and so changes nothing but the list.
const body = JSON.stringify({ person: 'camille', euros: 99 });
for (let count = 0; count < Number(lunches); count += 1) {
  const { ok } = await fetch(`${sandbox.url}/control/gateway/pay-lunch`, { method: 'POST', body });
  if (!ok) throw new Error('Lunch could not be paid.');
}

const phone = createPhone({ sandboxUrl: sandbox.url, person: 'camille' });
phone.start(readBundle(bundle));
await phone.waitFor('anywhere');
await phone.press('tivra-sign-in');
await phone.waitFor('tivra-purchase-see-all-transactions-cta');

let saved;
do {
  saved = JSON.stringify(phone.save());
  await wait(QUIET);
} while (saved !== JSON.stringify(phone.save()));
writeFileSync(file, saved);
process.exit();
