import type { SpacingName } from '../../theme';

interface BannerPadding {
  paddingTop: SpacingName;
  paddingBottom: SpacingName;
}

/** An action has its own padding for touch, so the banner needs less around it. */
export function useBannerPadding(
  actionPosition: string,
  description?: string,
  actionLabel?: string,
): BannerPadding {
  if (!actionLabel) return { paddingTop: '200', paddingBottom: '200' };
  if (actionPosition === 'inline') return { paddingTop: '100', paddingBottom: '100' };
  return description
    ? { paddingTop: '200', paddingBottom: '100' }
    : { paddingTop: '150', paddingBottom: '50' };
}
