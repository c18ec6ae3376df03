import { useWindowDimensions } from 'react-native';

import { Skeleton } from '@/shared/components';
import { useScreenSpacing } from '@qirv-uikit';

const BLOCKS = 6;
const TOP = 20;
const STEP = 144;
const BLOCK_HEIGHT = 116;

/** Skeleton for a tab whose cards are loading. */
export function PurchasesScreenLoader() {
  const { width, height } = useWindowDimensions();
  const { margin } = useScreenSpacing();
  const blocks = Array.from({ length: BLOCKS }, (_, index) => ({
    x: margin + 1,
    y: TOP + index * STEP,
    width: width - 2 * margin - 2,
    height: BLOCK_HEIGHT,
  }));
  return <Skeleton testID="tivra-purchases-loader" width={width} height={height} blocks={blocks} />;
}
