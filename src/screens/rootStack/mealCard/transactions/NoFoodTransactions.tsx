import { greyCoins } from '@/assets/illustrations/greyCoins';
import { useLocalization } from '@/core/localization';
import { GenericEmptyState } from '@/shared/components';

export function NoFoodTransactions() {
  const { i18n } = useLocalization();
  return (
    <GenericEmptyState
      icon={greyCoins}
      description={i18n.t('home.foodTransaction.emptyLabel')}
      borderWidth={1}
      borderColor="lightBorderCard"
      borderRadius="radii100"
      backgroundColor="neutralBackgroundLow"
      paddingVertical="spacing500"
      paddingHorizontal="spacing200"
    />
  );
}
