import {
  profileHandlerInfosVar,
  toNewRightOwner,
  useProfileHandlerInfos,
  type NewRightOwner,
} from '@/data/profile';

const emptyRightOwner = toNewRightOwner({ orgaId: '', rightOwnerType: 'CHILD' });

/** The person being declared. All steps share this record, so going back loses no input. */
export function useNewRightOwner() {
  const { profileHandlerInfos, setProfileHandlerInfos } = useProfileHandlerInfos();
  const { newRightOwner = emptyRightOwner } = profileHandlerInfos;

  const change = (changes: Partial<NewRightOwner>) =>
    setProfileHandlerInfos({
      newRightOwner: { ...(profileHandlerInfosVar().newRightOwner ?? emptyRightOwner), ...changes },
    });

  return { newRightOwner, change, isChild: newRightOwner.rightOwnerType === 'CHILD' };
}
