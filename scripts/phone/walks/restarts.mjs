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
    const phone = createPhone({ system: 'android', sandboxUrl: sandbox.url, ...options });
    phone.start(readBundle(bundle));
    return phone;
  };
  /** Starts the app, presses "Sign in", and leaves the page open. */
  async function openSignInPage() {
    const phone = start();
    await phone.waitFor('anywhere');
    await phone.press('tivra-sign-in');
    while (!phone.pages[0]) await wait(100);
    return phone;
  }

  const phone = await openSignInPage();
  await phone.press('tivra-sign-in');
  while (!phone.pages[1]) await wait(100);
  phone.emit('url', { url: await signInAt(phone.pages[1], 'camille') });
  await phone.waitFor('tivra-tab-bar');
  console.log('✔ sign-in page left and reopened');

  phone.onFrame(() => assert(!phone.find('tivra-sign-in'), 'The welcome screen flashes.'));
  phone.recreateWindow();
  await phone.waitFor('tivra-tab-bar');
  console.log('✔ text size changed');

  const saved = phone.save();
  const keys = [...saved.keys, ['availableFrom', Date.now() + 4000]];
  await start({ saved: { ...saved, keys } }).waitFor('tivra-tab-bar');
  console.log('✔ secure store temporarily unavailable');

  const brokenKeys = [['key_v1', 'broken']];
  const updated = start({ saved: { ...saved, keys: brokenKeys }, person: 'camille' });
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

  const enlarged = await openSignInPage();
  enlarged.recreateWindow();
  await wait(1000);
  enlarged.emit('url', { url: await signInAt(enlarged.pages[0], 'camille') });
  await enlarged.waitFor('tivra-tab-bar');
  console.log('✔ text size changed during sign-in');

  const killed = await openSignInPage();
  const initialLink = await signInAt(killed.pages[0], 'camille');
  await start({ saved: killed.save(), initialLink }).waitFor('tivra-tab-bar');
  console.log('✔ app killed during sign-in');
}
