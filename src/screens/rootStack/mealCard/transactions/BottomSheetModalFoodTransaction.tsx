import type { Ref } from 'react';

import { CloseButton } from '@/shared/components';
import { BottomModalV2, type BottomModalV2Ref } from '@qirv-uikit';

import { ModalContent } from './ModalContent';
import type { TransactionItem } from './transactionItem';

interface BottomSheetModalFoodTransactionProps {
  ref: Ref<BottomModalV2Ref>;
  item?: TransactionItem;
  /** Called by the close button. */
  handleIcon: () => void;
}

/** The details of a transaction. */
export function BottomSheetModalFoodTransaction({
  ref,
  item,
  handleIcon,
}: BottomSheetModalFoodTransactionProps) {
  return (
    <BottomModalV2 ref={ref} accessibilityLabel={item?.label ?? undefined}>
      <CloseButton onPressClose={handleIcon} />
      {item && <ModalContent item={item} />}
    </BottomModalV2>
  );
}
