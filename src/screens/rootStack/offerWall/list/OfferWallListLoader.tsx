import { useSafeAreaFrame } from 'react-native-safe-area-context';

import { Skeleton } from '@/shared/components';
import { useScreenSpacing } from '@qirv-uikit';

export interface OfferWallListLoaderProps {
  /** Leaves room for banners above the shops. */
  hasBanner: boolean;
  testID?: string;
}

/** Skeleton for the shops while they are reloading. */
export function OfferWallListLoader({ hasBanner, testID }: OfferWallListLoaderProps) {
  const { width, height } = useSafeAreaFrame();
  const { margin } = useScreenSpacing();
  const tile = { x: margin, width: width - 2 * margin, height: (width - 2 * margin) / 2 };
  const top = hasBanner ? 24 : 0;

  return (
    <Skeleton
      testID={testID}
      width={width}
      height={height}
      blocks={[
        hasBanner ? { x: 0, y: 0, width, height: width / 2 } : { ...tile, y: 0 },
        { ...tile, y: tile.height + 24 + top },
        { ...tile, y: 2 * tile.height + 48 + top },
      ]}
    />
  );
}
