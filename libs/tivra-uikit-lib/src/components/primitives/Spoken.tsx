import type { SpokenProps } from './Spoken.types';

/** Browsers and Android read a live text by themselves. */
export function Spoken(_props: SpokenProps) {
  return null;
}
