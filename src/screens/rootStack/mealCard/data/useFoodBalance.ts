import { useReactiveVar } from '@apollo/client/react';
import { useEffect } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { createUserRecord } from '@/core/records';
import { FOOD_BALANCE, useBeneficiaryId, type FoodBalance } from '@/data/mealCard';
import { useReturnToFront } from '@/shared/hooks';

import { useRetryWhenDenied } from './useRetryWhenDenied';

const today = () => new Date().toDateString();

/** The day on which the gateway last told the balance; a stored answer may be of any day. */
const dayOfBalance = createUserRecord('');

/** What the meal card holds, and what it may still pay today. */
export function useFoodBalance() {
  const beneficiaryId = useBeneficiaryId();
  const query = useCustomQuery(FOOD_BALANCE, {
    variables: { beneficiaryId },
    skip: !beneficiaryId,
  });
  useRetryWhenDenied(query);
  const { data, loading, error, refetch } = query;

  const isAnswered = Boolean(data) && !loading && !error;
  useEffect(() => {
    if (isAnswered) dayOfBalance(today());
  }, [isAnswered]);
  useReturnToFront(() => {
    if (dayOfBalance() !== today()) dayOfBalance('');
    refetch().catch(() => undefined);
  });

  const isOfToday = useReactiveVar(dayOfBalance) !== '' || isAnswered;
  return { data: data && toBalance(data.foodBalance, isOfToday), loading, error, refetch };
}

/** Without its daily part when that is of another day. */
function toBalance(balance: FoodBalance, isOfToday: boolean) {
  return {
    total: balance?.totalBalanceValue,
    ceiling: balance?.shareDailyBalanceValue,
    leftToday: isOfToday ? balance?.totalDailyBalanceValue : undefined,
    isWeekendRestricted: Boolean(
      isOfToday && balance?.isNonWorkingDay && balance.isRestrictedOnNonWorkingDays,
    ),
  };
}

export type MealCardBalance = ReturnType<typeof toBalance>;
