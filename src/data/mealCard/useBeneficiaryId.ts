import { useSignedInUser } from '@/core/session';

/** The id of the signed-in user, who owns the meal card; empty until it is known. */
export const useBeneficiaryId = (): string => useSignedInUser().id;
