import { useLocalization } from '@/core/localization';
import { usePurchaseInfos } from '@/data/purchase';
import { Divider } from '@/shared/components';
import { formatMoney, isPositive } from '@/shared/format';
import { Text } from '@qirv-uikit';

import { EditableHeading } from '../EditableHeading';

/** Says what is shipped. Has an edit button once the address is saved. */
export function ShippingHeading({ onEdit }: { onEdit?: () => void }) {
  const { i18n } = useLocalization();
  const total = usePurchaseInfos().purchaseInfos.proposal?.totalAmount;
  const amount = (isPositive(total) && formatMoney(total)) || '';
  return (
    <>
      <Text>{i18n.t('shippingScreen.descriptions')}</Text>
      <EditableHeading
        lines={[i18n.t('shippingScreen.formLabelCardMulti', { amount })]}
        onEdit={onEdit}
      />
      <Divider />
    </>
  );
}
