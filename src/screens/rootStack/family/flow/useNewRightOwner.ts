import {
  profileHandlerInfosVar,
  toNewRightOwner,
  useProfileHandlerInfos,
  type NewRightOwner,
} from '@/data/profile';

const nobody = toNewRightOwner({ orgaId: '', rightOwnerType: 'CHILD' });

/** Whom the steps are about. They all write into one record, so a step back loses nothing. */
export function useNewRightOwner() {
  const { profileHandlerInfos, setProfileHandlerInfos } = useProfileHandlerInfos();
  const { newRightOwner = nobody } = profileHandlerInfos;

  const change = (changes: Partial<NewRightOwner>) =>
    setProfileHandlerInfos({
      newRightOwner: { ...(profileHandlerInfosVar().newRightOwner ?? nobody), ...changes },
    });

  return { newRightOwner, change, isChild: newRightOwner.rightOwnerType === 'CHILD' };
}
