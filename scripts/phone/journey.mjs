// node scripts/phone/journey.mjs BUNDLE: signs in on a phone, opens a card and signs out.
import { startSandbox } from '../../sandbox/server.ts';
import { createPhone, readBundle } from './phone.mjs';

const sandbox = await startSandbox({ port: 0, app: { folder: '' } });
const phone = createPhone({ sandboxUrl: sandbox.url, person: 'camille' });
phone.start(readBundle(process.argv[2]));

// The second slide: until then the first look stands there, which browsers' journeys press on.
await phone.waitFor('anywhere');

const steps = [
  'tivra-sign-in',
  'tivra-top-bar-purchases',
  'Toupie Tournicote',
  'Show barcode (PDF)',
  'tivra-top-bar-account',
  'tivra-account-logout',
  'tivra-logout-modal-confirm',
  'tivra-sign-in',
];
for (const step of steps) {
  await phone.press(step);
  console.log(`✔ ${step}`);
}
await phone.waitFor('tivra-tab-bar');
process.exit();
