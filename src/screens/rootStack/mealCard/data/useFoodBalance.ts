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

/** The cache writes it down with each answer, beside the balance. No gateway knows of it. */
const TIME_OF_BALANCE: TypedDocumentNode<
  { foodBalance: { toldAt: number } | null },
  { beneficiaryId: string }
> = parse(
  'fragment TimeOfBalance on Query { foodBalance(beneficiaryId: $beneficiaryId) { toldAt } }',
);

/** Until then an answer may still come, and nothing needs to be said. */
const SHORT = 1000;
const PAUSE = 10_000;

/** What the meal card holds, and what it may still pay today. */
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

/** Asks again and again for what shows though it may be old. */
function useNextTry(failure: unknown, ask: () => void) {
  const isFocused = useIsFocused();
  const tryAgain = useEffectEvent(ask);
  useEffect(() => {
    if (!failure || !isFocused) return undefined;
    const timer = setTimeout(() => tryAgain(), PAUSE);
    return () => clearTimeout(timer);
  }, [failure, isFocused]);
}

/** Whether the gateway does not answer: what is stored may be spent by now. */
function useIsOld({ loading, error }: { loading: boolean; error?: unknown }): boolean {
  const isSlow = useHasLasted(loading, SHORT);
  const [wasOld, setWasOld] = useState(false);
  // It stays so through the next try.
  const isOld = Boolean(error) || isSlow || (loading && wasOld);
  if (isOld !== wasOld) setWasOld(isOld);
  return isOld;
}

type Age = { toldAt?: number; isOld: boolean; now: number };

const dayOf = (time: number) => new Date(time).toDateString();

/** Without its daily part when that is of another day. */
function toBalance(balance: FoodBalance, { toldAt, isOld, now }: Age) {
  const isOfToday = toldAt !== undefined && dayOf(toldAt) === dayOf(now);
  const leftToday = isOfToday ? balance?.totalDailyBalanceValue : undefined;
  return {
    total: balance?.totalBalanceValue,
    ceiling: balance?.shareDailyBalanceValue,
    leftToday,
    /** When so much was left, should it be less by now. */
    leftAt: leftToday && isOld ? toldAt : undefined,
    isWeekendRestricted: Boolean(
      isOfToday && balance?.isNonWorkingDay && balance.isRestrictedOnNonWorkingDays,
    ),
  };
}

export type MealCardBalance = ReturnType<typeof toBalance>;
