import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { parse } from 'gql.tada';
import { useEffect } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { useNow, useNowOf } from '@/core/records';
import { FOOD_BALANCE, useBeneficiaryId, type FoodBalance } from '@/data/mealCard';
import { useReturnToFront } from '@/shared/hooks';

import { useRetryWhenDenied } from './useRetryWhenDenied';

const dayOf = (time: number) => new Date(time).toDateString();

/**
 * The day on which the gateway last told the balance, for a stored one may be of any day. It lies
 * beside the balance, so that both are kept and forgotten together.
 */
const DAY_OF_BALANCE: TypedDocumentNode<{ dayOfFoodBalance: string }> =
  parse('{ dayOfFoodBalance }');

/** What the meal card holds, and what it may still pay today. */
export function useFoodBalance() {
  // The compiler does not see what is stored.
  'use no memo';
  const { cache } = useApolloClient();
  const beneficiaryId = useBeneficiaryId();
  const today = dayOf(useNow());
  const query = useCustomQuery(FOOD_BALANCE, {
    variables: { beneficiaryId },
    skip: !beneficiaryId,
  });
  useRetryWhenDenied(query);
  const { data, loading, error, refetch } = query;

  const isAnswered = Boolean(data) && !loading && !error;
  const dayOfAnswer = dayOf(useNowOf(isAnswered));
  useEffect(() => {
    if (!isAnswered) return;
    cache.writeQuery({ query: DAY_OF_BALANCE, data: { dayOfFoodBalance: dayOfAnswer } });
  }, [cache, isAnswered, dayOfAnswer]);
  useReturnToFront(() => void refetch().catch(() => undefined));

  const knownDay = isAnswered
    ? dayOfAnswer
    : cache.readQuery({ query: DAY_OF_BALANCE })?.dayOfFoodBalance;
  const isOfToday = knownDay === today;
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
