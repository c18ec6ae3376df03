import { inflateSync, strFromU8 } from 'fflate';

/** Splits a deflated, base64-encoded text into lines. Empty if it can't be decoded. */
export function readNotices(compressed: string): string[] {
  try {
    const data = Uint8Array.from(atob(compressed), (character) => character.charCodeAt(0));
    const text = strFromU8(inflateSync(data));
    return text ? text.split('\n') : [];
  } catch {
    return [];
  }
}
