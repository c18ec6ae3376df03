import { useRef, useState } from 'react';

import type { BottomModalV2Ref } from '@qirv-uikit';

import { BottomSheetModalFoodTransaction } from './BottomSheetModalFoodTransaction';
import type { TransactionItem } from './transactionItem';

/** The details sheet, and the function that opens it. */
export function useTransactionDetail() {
  const sheet = useRef<BottomModalV2Ref>(null);
  const [item, setItem] = useState<TransactionItem>();

  function showDetail(pressed: TransactionItem) {
    setItem(pressed);
    sheet.current?.present();
  }

  const detail = (
    <BottomSheetModalFoodTransaction
      ref={sheet}
      item={item}
      handleIcon={() => sheet.current?.dismiss()}
    />
  );
  return { showDetail, detail };
}
