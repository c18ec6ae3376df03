import assert from 'node:assert/strict';
import { setTimeout as wait } from 'node:timers/promises';

import { createPhone, readBundle } from '../phone.mjs';
import { signInAt } from '../signInAt.mjs';

/**
 * What only Android does to an app: it recreates its window, breaks its keys, and kills it in the
 * background. The redirect of the page that was open then restarts it.
 */
export async function restart({ sandbox, bundle }) {
  const start = (options) => {
    const one = createPhone({ system: 'android', sandboxUrl: sandbox.url, ...options });
    one.start(readBundle(bundle));
    return one;
  };
  const left = start();
  await left.waitFor('anywhere');
  for (const page of [0, 1]) {
    await left.press('tivra-sign-in');
    while (!left.pages[page]) await wait(100);
  }
  left.tell('url', { url: await signInAt(left.pages[1], 'camille') });
  await left.waitFor('tivra-tab-bar');
  console.log('✔ sign-in page left and reopened');

  left.onFrame(() => assert(!left.find('tivra-sign-in'), 'The welcome screen flashes.'));
  left.drawAnew();
  await left.waitFor('tivra-tab-bar');
  console.log('✔ text size changed');

  const kept = left.save();
  const keys = [...kept.keys, ['isBackAt', Date.now() + 4000]];
  await start({ saved: { ...kept, keys } }).waitFor('tivra-tab-bar');
  console.log('✔ secure store temporarily unavailable');

  const updated = start({ saved: { ...kept, keys: [['key_v1', 'broken']] }, person: 'camille' });
  await updated.press('tivra-sign-in');
  await updated.waitFor('tivra-tab-bar');
  await start({ saved: updated.save() }).waitFor('tivra-tab-bar');
  console.log('✔ encryption key broken by an Android update');

  await fetch(`${sandbox.url}/control/reset`, { method: 'POST', body: '{}' });
  const linking = start({ person: 'camille', settings: { connectedServices: 'stripe' } });
  await linking.press('tivra-sign-in');
  await linking.waitFor('tivra-tab-bar');
  await linking.openLink('vizozedu://food');
  for (const step of ['Manage my card', 'tivra-topup-redirection-cta']) await linking.press(step);
  await linking.press('tivra-on-boarding-top-up-cta');
  await linking.waitFor('The bank top-up has been activated!');
  console.log('✔ payment sheet closed on return from the bank’s app');

  const redrawn = start();
  await redrawn.waitFor('anywhere');
  await redrawn.press('tivra-sign-in');
  while (!redrawn.pages[0]) await wait(100);
  redrawn.drawAnew();
  await wait(1000);
  redrawn.tell('url', { url: await signInAt(redrawn.pages[0], 'camille') });
  await redrawn.waitFor('tivra-tab-bar');
  console.log('✔ text size changed during sign-in');

  const ended = start();
  await ended.waitFor('anywhere');
  await ended.press('tivra-sign-in');
  while (!ended.pages[0]) await wait(100);
  const startedBy = await signInAt(ended.pages[0], 'camille');
  await start({ saved: ended.save(), startedBy }).waitFor('tivra-tab-bar');
  console.log('✔ app killed during sign-in');
}
