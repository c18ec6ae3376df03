import { useNavigation } from '@react-navigation/native';

import { Assets } from '@/assets';
import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { formatMoney, formatTime } from '@/shared/format';
import { WalletCard, WalletCardContentForFoodWithProgress } from '@tivra-uikit';

import type { MealCardBalance } from '../data/useFoodBalance';

/** Shows the amount left today and the total balance. */
export function MealCardWallet({ balance }: { balance: MealCardBalance }) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const { leftToday, leftAt, ceiling, total, isWeekendRestricted } = balance;
  const left = Number(leftToday?.value ?? 0);
  const isSpent = Boolean(leftToday?.value) && left === 0;

  function manageCard() {
    void track('manageFoodCard');
    navigation.navigate('FoodStack');
  }

  return (
    <WalletCard
      svg={isSpent ? Assets.EMPTY_WALLET_FOOD_ILLUSTRATION : Assets.WALLET_FOOD_ILLUSTRATION}
      onPress={manageCard}
    >
      <WalletCardContentForFoodWithProgress
        title={
          leftAt && !isWeekendRestricted
            ? i18n.t('foodScreen.leftAt', { time: formatTime(leftAt) })
            : i18n.t('foodScreen.balance')
        }
        totalDailyBalance={isWeekendRestricted ? 0 : left}
        shareDailyBalance={Number(ceiling?.value ?? 0)}
        totalDailyBalanceFormatted={formatMoney(leftToday) ?? '-'}
        shareDailyBalanceFormatted={formatMoney(ceiling) ?? '-'}
        isWeekendRestrictedLabel={
          isWeekendRestricted ? i18n.t('foodScreen.weekendRestricted') : null
        }
        totalBalanceLabel={i18n.t('foodScreen.totalBalance')}
        totalBalanceFormatted={formatMoney(total) ?? '-'}
        manageCardLabel={i18n.t('foodScreen.manageCard')}
      />
    </WalletCard>
  );
}
