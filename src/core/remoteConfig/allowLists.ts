import type { RemoteConfigRecords } from '../config';
import type { CurrentUser } from '../session/currentUser';

type User = Pick<CurrentUser, 'id' | 'allOrganizationSpecificData'> | null | undefined;
type AllowList = readonly string[] | null | undefined;

export function haveAvailableOrganization(allowed: AllowList, user: User): boolean {
  if (!allowed?.length) return false;
  return Boolean(
    user?.allOrganizationSpecificData.some(({ organization }) =>
      allowed.includes(String(organization?.id)),
    ),
  );
}

export function haveAvailableUser(allowed: AllowList, user: User): boolean {
  return Boolean(user && allowed?.includes(user.id));
}

/** For everybody, or for those that either list names. */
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
