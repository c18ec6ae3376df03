import type { SpokenProps } from './Spoken.types';

/** Browsers and Android support live regions. */
export function Spoken(_props: SpokenProps) {
  return null;
}
