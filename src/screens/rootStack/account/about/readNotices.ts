import { inflateSync, strFromU8 } from 'fflate';

/** The lines of a text that was compressed and written in base64; none when it can't be read. */
export function readNotices(compressed: string): string[] {
  try {
    const data = Uint8Array.from(atob(compressed), (sign) => sign.charCodeAt(0));
    const text = strFromU8(inflateSync(data));
    return text ? text.split('\n') : [];
  } catch {
    return [];
  }
}
