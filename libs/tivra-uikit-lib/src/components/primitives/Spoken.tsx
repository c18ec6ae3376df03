/** Browsers and Android read a live text by themselves. */
export function Spoken(_props: { words: string }) {
  return null;
}
