import { useEffect, useEffectEvent, useState } from 'react';

import { track } from '@/core/analytics';
import type { PurchasedCard } from '@/data/purchasedCards';
import { useSetMaxBrightness } from '@/shared/hooks';

import { CodeBarBox } from './CodeBarBox';
import { CodeBarFrame } from './CodeBarFrame';
import { FullCodeBarScreen } from './FullCodeBarScreen';

export interface CodeBarProps {
  /** A JPEG in Base64. */
  barCodeUriImage: string;
  card: PurchasedCard;
}

/** The card's barcode, at full screen brightness. */
export function CodeBar({ barCodeUriImage, card }: CodeBarProps) {
  const [isFull, setIsFull] = useState(false);
  const [ratio, setRatio] = useState<number>();
  const uri = `data:image/jpeg;base64,${barCodeUriImage}`;
  useSetMaxBrightness();

  const trackView = useEffectEvent(() => {
    void track('viewMobileVoucher', { shop: { id: card.shop?.id, name: card.shop?.name } });
  });
  useEffect(() => trackView(), []);

  return (
    <CodeBarFrame>
      <CodeBarBox
        uri={uri}
        ratio={ratio}
        onMeasure={setRatio}
        codes={card.codes}
        onPress={() => setIsFull(true)}
      />
      {isFull && (
        <FullCodeBarScreen uri={uri} ratio={ratio} card={card} onClose={() => setIsFull(false)} />
      )}
    </CodeBarFrame>
  );
}
