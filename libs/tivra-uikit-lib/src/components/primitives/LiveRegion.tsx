import type { LiveRegionProps } from './LiveRegion.types';

/** Browsers and Android support live regions. */
export function LiveRegion(_props: LiveRegionProps) {
  return null;
}
