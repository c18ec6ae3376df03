import { useProfileHandlerInfos } from './profileHandlerInfos';
import { viewRightOwner, type RightOwnerIds } from './rightOwnerView';

/** One employer's record of the family, and the partner or one child from it. */
export function useGetRightOwner(orgaId: string, isChild: boolean, ids?: RightOwnerIds) {
  const { organizations } = useProfileHandlerInfos().profileHandlerInfos;
  const organization = organizations?.find((employer) => employer.orgaId === orgaId);
  return { organization, rightOwner: viewRightOwner(organization, isChild, ids) };
}
