import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useNow } from '@/core/state';
import { FOOD_BALANCE, FOOD_TRANSACTIONS } from '@/data/mealCard';
import { Deferred } from '@/shared/Deferred';
import { Page, QueryBoundary } from '@/shared/page';

import {
  isExpiredCard,
  isExpiryDateApproaching,
  shouldDisplayFoodCardExpiryNotice,
} from '../data/cardRules';
import { useFoodBalance } from '../data/useFoodBalance';
import { useFoodCards } from '../data/useFoodCards';
import { FoodCardExpiryNotice } from '../FoodCardExpiryNotice';
import { HomeFoodTransaction } from './HomeFoodTransaction';
import { MealCardWallet } from './MealCardWallet';

const enter = FadeIn.delay(200);

/** The home's meal card tab, with today's balance and the latest transactions. */
export function FoodHome() {
  const { i18n } = useLocalization();
  const client = useApolloClient();

  useEffect(() => {
    void track('seeDailyBalance');
    void track('seeTotalBalance');
  }, []);

  const refresh = () => client.refetchQueries({ include: [FOOD_BALANCE, FOOD_TRANSACTIONS] });

  return (
    <QueryBoundary query={useFoodBalance()} problem={i18n.t('foodCardScreen.error.description')}>
      {(balance) => (
        <Page onRefresh={refresh}>
          <Animated.View entering={enter} testID="tivra-food-tab-item-content" style={{ gap: 24 }}>
            <ExpiryNotice />
            <MealCardWallet balance={balance} />
            <Deferred>
              <Animated.View entering={FadeIn}>
                <HomeFoodTransaction />
              </Animated.View>
            </Deferred>
          </Animated.View>
        </Page>
      )}
    </QueryBoundary>
  );
}

function ExpiryNotice() {
  const { data: cards = [] } = useFoodCards();
  const [card] = cards;
  const now = useNow();
  if (!shouldDisplayFoodCardExpiryNotice(card, cards, now)) return null;
  return (
    <FoodCardExpiryNotice
      isExpiredCard={isExpiredCard(card)}
      isExpiryDateApproaching={isExpiryDateApproaching(card, now)}
    />
  );
}
