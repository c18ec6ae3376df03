import assert from 'node:assert/strict';
import { setTimeout as wait } from 'node:timers/promises';

/** The account: its forms, the pages that it opens, signing out and in again. */
export async function useAccount({ phone, press, pressTwice, readTokens }) {
  await phone.openLink('vizozedu://food');
  phone.pages.length = 0;
  await press('tivra-top-bar-account', 'tivra-account-site', 'Help', 'tivra-help-center');
  while (!phone.pages[1]) await wait(100);
  assert.match(
    phone.pages[1],
    /\/hc\//,
    'The browser page left open shows instead of the new one.',
  );
  await phone.openLink('vizozedu://account');
  await press('About', 'Legal notice');
  await phone.waitFor(/mentions-legales/);
  const { tag } = phone.findWebView();
  phone.killPage();
  while (phone.findWebView().tag === tag) await wait(100);

  await phone.openLink('vizozedu://food');
  // A copy made by the document picker.
  phone.writeFile('file:///cache/DocumentPicker/bill.pdf', 'bill');
  phone.shownMessages.push('Your request has been paid');
  const tokens = await readTokens();
  await press('tivra-top-bar-account');
  await phone.pressWithScreenReader('tivra-account-logout');
  await phone.pressWithScreenReader('tivra-logout-modal-cancel');
  await wait(1000);
  assert(phone.hasReaderFocus('tivra-account-logout'), 'The screen reader loses its focus.');
  await press('tivra-account-logout');
  // The link's question opens on top of the one already open.
  await phone.openLink('vizozedu://authentication/invitation=new');
  await phone.waitFor(/^To use this link/);
  await press('tivra-logout-modal-cancel');
  await pressTwice('tivra-logout-modal-confirm');
  await press('tivra-sign-in');
  await phone.waitFor('tivra-tab-bar');
  assert.deepEqual(phone.listFiles(), [], "The user's files are not deleted.");
  assert.deepEqual(phone.shownMessages, [], "The previous user's notifications are still shown.");
  while ((await readTokens()).length === tokens.length) await wait(100);
  const token = (await readTokens()).at(-1);
  assert(!tokens.includes(token), "The previous user's push token is still in use.");
}
