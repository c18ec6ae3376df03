import { useCustomQuery } from '@/core/gateway';
import { CURRENT_USER } from '@/core/session';

/** Whose meal card it is: the signed-in user's; empty until it is known who that is. */
export function useBeneficiaryId(): string {
  const { data } = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first' });
  return data?.authenticatedUser?.id ?? '';
}
