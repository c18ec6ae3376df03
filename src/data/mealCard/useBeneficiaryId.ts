import { useSignedInUser } from '@/core/session';

/** Whose meal card it is: the signed-in user's; empty until it is known who that is. */
export const useBeneficiaryId = (): string => useSignedInUser().id;
