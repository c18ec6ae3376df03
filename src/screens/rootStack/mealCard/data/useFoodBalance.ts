import type { TypedDocumentNode } from '@apollo/client';
import { useFragment } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { parse } from 'gql.tada';
import { useEffect, useEffectEvent, useState } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { useNow } from '@/core/records';
import { ofUser, useSignedInUser } from '@/core/session';
import { FOOD_BALANCE, type FoodBalance } from '@/data/mealCard';
import { useHasLasted, useReturnToFront } from '@/shared/hooks';

import { useRetryWhenDenied } from './useRetryWhenDenied';

/** Client-only field: the cache adds the time at which it received the balance. */
const TIME_OF_BALANCE: TypedDocumentNode<
  { foodBalance: { toldAt: number } | null },
  { beneficiaryId: string }
> = parse(
  'fragment TimeOfBalance on Query { foodBalance(beneficiaryId: $beneficiaryId) { toldAt } }',
);

/** How long (ms) a request may take before the cached balance counts as old. */
const SHORT = 1000;
const PAUSE = 10_000;

/** The meal card's total balance, and what is left to spend today. */
export function useFoodBalance() {
  const user = useSignedInUser();
  const now = useNow();
  const variables = { beneficiaryId: user.id };
  const query = ofUser(user, useCustomQuery(FOOD_BALANCE, { variables, skip: !user.id }));
  const { data: told } = useFragment({ fragment: TIME_OF_BALANCE, from: 'ROOT_QUERY', variables });
  const { data, error, refetch, loading } = query;
  useRetryWhenDenied(query);
  const ask = () => void refetch().catch(() => undefined);
  useReturnToFront(ask);
  useNextTry(data && error, ask);

  const isOld = useIsOld(query);
  const toldAt = told.foodBalance?.toldAt;
  return {
    data: data && toBalance(data.foodBalance, { toldAt, isOld, now }),
    loading,
    error,
    refetch,
  };
}

/** Keeps retrying while a stale balance is on screen. */
function useNextTry(failure: unknown, ask: () => void) {
  const isFocused = useIsFocused();
  const tryAgain = useEffectEvent(ask);
  useEffect(() => {
    if (!failure || !isFocused) return undefined;
    const timer = setTimeout(() => tryAgain(), PAUSE);
    return () => clearTimeout(timer);
  }, [failure, isFocused]);
}

/** Whether the gateway isn't responding: the cached balance may have been spent since. */
function useIsOld({ loading, error }: { loading: boolean; error?: unknown }): boolean {
  const isSlow = useHasLasted(loading, SHORT);
  const [wasOld, setWasOld] = useState(false);
  // Stays true during a retry.
  const isOld = Boolean(error) || isSlow || (loading && wasOld);
  if (isOld !== wasOld) setWasOld(isOld);
  return isOld;
}

type Age = { toldAt?: number; isOld: boolean; now: number };

const dayOf = (time: number) => new Date(time).toDateString();

/** Drops the daily amounts if they are from another day. */
function toBalance(balance: FoodBalance, { toldAt, isOld, now }: Age) {
  const isOfToday = toldAt !== undefined && dayOf(toldAt) === dayOf(now);
  const leftToday = isOfToday ? balance?.totalDailyBalanceValue : undefined;
  return {
    total: balance?.totalBalanceValue,
    ceiling: balance?.shareDailyBalanceValue,
    leftToday,
    /** When `leftToday` was received. Only set if it may be outdated. */
    leftAt: leftToday && isOld ? toldAt : undefined,
    isWeekendRestricted: Boolean(
      isOfToday && balance?.isNonWorkingDay && balance.isRestrictedOnNonWorkingDays,
    ),
  };
}

export type MealCardBalance = ReturnType<typeof toBalance>;
