import type { RemoteConfigRecords } from '../config';
import type { CurrentUser } from '../session/currentUser';

type User = Pick<CurrentUser, 'id' | 'allOrganizationSpecificData'> | null | undefined;
type AllowList = readonly (string | number)[] | null | undefined;

const includesId = (allowed: AllowList, id: string | undefined) =>
  Boolean(allowed?.some((allowedId) => String(allowedId) === id));

export const haveAvailableOrganization = (allowed: AllowList, user: User): boolean =>
  Boolean(
    user?.allOrganizationSpecificData.some(({ organization }) =>
      includesId(allowed, organization?.id),
    ),
  );

export const haveAvailableUser = (allowed: AllowList, user: User): boolean =>
  includesId(allowed, user?.id);

/** Available to all users, or only to those on one of the lists. */
export function isTopUpAvailable(
  topUp: Partial<RemoteConfigRecords['isTopUpActivate']> | undefined,
  user: User,
): boolean | undefined {
  if (!topUp) return undefined;
  const { active, onlyOrganizations, onlyUsers } = topUp;
  if (!onlyOrganizations?.length && !onlyUsers?.length) return active;
  if (active !== true) return false;
  return haveAvailableUser(onlyUsers, user) || haveAvailableOrganization(onlyOrganizations, user);
}
