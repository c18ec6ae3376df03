import {
  profileHandlerInfosVar,
  toNewRightOwner,
  useProfileHandlerInfos,
  type NewRightOwner,
} from '@/data/profile';

const nobody = toNewRightOwner({ orgaId: '', rightOwnerType: 'CHILD' });

/** The person being declared. All steps share this record, so going back loses no input. */
export function useNewRightOwner() {
  const { profileHandlerInfos, setProfileHandlerInfos } = useProfileHandlerInfos();
  const { newRightOwner = nobody } = profileHandlerInfos;

  const change = (changes: Partial<NewRightOwner>) =>
    setProfileHandlerInfos({
      newRightOwner: { ...(profileHandlerInfosVar().newRightOwner ?? nobody), ...changes },
    });

  return { newRightOwner, change, isChild: newRightOwner.rightOwnerType === 'CHILD' };
}
