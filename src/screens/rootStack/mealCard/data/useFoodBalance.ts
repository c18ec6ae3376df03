import type { TypedDocumentNode } from '@apollo/client';
import { useFragment } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { parse } from 'gql.tada';
import { useEffect, useEffectEvent, useState } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { useSignedInUser, withSignedInUser } from '@/core/session';
import { useNow } from '@/core/state';
import { FOOD_BALANCE, type FoodBalance } from '@/data/mealCard';
import { useIsTrueFor, useReturnToForeground } from '@/shared/hooks';

import { useRetryWhenDenied } from './useRetryWhenDenied';

/** Client-only field: the cache adds the time at which it received the balance. */
const TIME_OF_BALANCE: TypedDocumentNode<
  { foodBalance: { fetchedAt: number } | null },
  { beneficiaryId: string }
> = parse(
  'fragment TimeOfBalance on Query { foodBalance(beneficiaryId: $beneficiaryId) { fetchedAt } }',
);

/** How long (ms) a request may take before the cached balance counts as stale. */
const STALE_AFTER = 1000;
const RETRY_DELAY = 10_000;

/** The meal card's total balance, and what is left to spend today. */
export function useFoodBalance() {
  const user = useSignedInUser();
  const now = useNow();
  const variables = { beneficiaryId: user.id };
  const query = withSignedInUser(user, useCustomQuery(FOOD_BALANCE, { variables, skip: !user.id }));
  const { data: cached } = useFragment({
    fragment: TIME_OF_BALANCE,
    from: 'ROOT_QUERY',
    variables,
  });
  const { data, error, refetch, loading } = query;
  useRetryWhenDenied(query);
  const refetchBalance = () => void refetch().catch(() => undefined);
  useReturnToForeground(refetchBalance);
  useRetryWhileStale(data && error, refetchBalance);

  const isStale = useIsStale(query);
  const fetchedAt = cached.foodBalance?.fetchedAt;
  return {
    data: data && toBalance(data.foodBalance, { fetchedAt, isStale, now }),
    loading,
    error,
    refetch,
  };
}

/** Keeps retrying while a stale balance is on screen. */
function useRetryWhileStale(failure: unknown, onRetry: () => void) {
  const isFocused = useIsFocused();
  const retry = useEffectEvent(onRetry);
  useEffect(() => {
    if (!failure || !isFocused) return undefined;
    const timer = setTimeout(() => retry(), RETRY_DELAY);
    return () => clearTimeout(timer);
  }, [failure, isFocused]);
}

/** Whether the gateway isn't responding: the cached balance may have been spent since. */
function useIsStale({ loading, error }: { loading: boolean; error?: unknown }): boolean {
  const isSlow = useIsTrueFor(loading, STALE_AFTER);
  const [wasStale, setWasStale] = useState(false);
  // Stays true during a retry.
  const isStale = Boolean(error) || isSlow || (loading && wasStale);
  if (isStale !== wasStale) setWasStale(isStale);
  return isStale;
}

type Age = { fetchedAt?: number; isStale: boolean; now: number };

const toDay = (time: number) => new Date(time).toDateString();

/** Drops the daily amounts if they are from another day. */
function toBalance(balance: FoodBalance, { fetchedAt, isStale, now }: Age) {
  const isFromToday = fetchedAt !== undefined && toDay(fetchedAt) === toDay(now);
  const leftToday = isFromToday ? balance?.totalDailyBalanceValue : undefined;
  return {
    total: balance?.totalBalanceValue,
    ceiling: balance?.shareDailyBalanceValue,
    leftToday,
    /** When `leftToday` was received. Only set if it may be stale. */
    leftAt: leftToday && isStale ? fetchedAt : undefined,
    isWeekendRestricted: Boolean(
      isFromToday && balance?.isNonWorkingDay && balance.isRestrictedOnNonWorkingDays,
    ),
  };
}

export type MealCardBalance = ReturnType<typeof toBalance>;
