import { useEffect, useState } from 'react';

import { BIN_LENGTH, getSchemesData, type SchemesData } from './schemes';

type LookUp = { bin: string; data: SchemesData | undefined };

/** Looks up a card's schemes while its number is being typed, and ignores stale responses. */
export function useCreditCard(cardNumber: string): Partial<SchemesData> {
  const [lookUp, setLookUp] = useState<LookUp>();
  const bin = cardNumber.slice(0, BIN_LENGTH);

  useEffect(() => {
    if (bin.length < BIN_LENGTH) return;
    let isCurrent = true;
    void getSchemesData(bin).then((data) => {
      if (isCurrent) setLookUp({ bin, data });
    });
    return () => {
      isCurrent = false;
    };
  }, [bin]);

  return (lookUp?.bin === bin && lookUp.data) || {};
}
