import { useEffect } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useNow } from '@/core/records';
import { Later } from '@/shared/Later';
import { both, Loaded, Page } from '@/shared/page';

import {
  isExpiredCard,
  isExpiryDateApproaching,
  shouldDisplayFoodCardExpiryNotice,
} from '../data/cardRules';
import { useFoodBalance } from '../data/useFoodBalance';
import { useFoodCards } from '../data/useFoodCards';
import { useFoodTransactions } from '../data/useFoodTransactions';
import { FoodCardExpiryNotice } from '../FoodCardExpiryNotice';
import { HomeFoodTransaction } from './HomeFoodTransaction';
import { MealCardWallet } from './MealCardWallet';

const enter = FadeIn.delay(200);

/** The home's tab of the meal card: what is left today, and what was paid last. */
export function FoodHome() {
  const { i18n } = useLocalization();
  const query = both(useFoodBalance(), useFoodTransactions());
  const { data: cards = [] } = useFoodCards();
  const [card] = cards;
  const now = useNow();

  useEffect(() => {
    void track('seeDailyBalance');
    void track('seeTotalBalance');
  }, []);

  return (
    <Loaded query={query} problem={i18n.t('foodCardScreen.error.description')}>
      {([balance, transactions]) => (
        <Page onRefresh={query.refetch}>
          <Animated.View entering={enter} testID="tivra-food-tab-item-content" style={{ gap: 24 }}>
            {shouldDisplayFoodCardExpiryNotice(card, cards, now) && (
              <FoodCardExpiryNotice
                isExpiredCard={isExpiredCard(card)}
                isExpiryDateApproaching={isExpiryDateApproaching(card, now)}
              />
            )}
            <MealCardWallet balance={balance} />
            <Later>
              <Animated.View entering={FadeIn}>
                <HomeFoodTransaction transactions={transactions} />
              </Animated.View>
            </Later>
          </Animated.View>
        </Page>
      )}
    </Loaded>
  );
}
