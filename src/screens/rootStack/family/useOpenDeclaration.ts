import { useNavigation } from '@react-navigation/native';

import {
  toNewRightOwner,
  useProfileHandlerInfos,
  type RIGHT_OWNER_OPERATION_TYPE,
} from '@/data/profile';
import type { RootStackParams } from '@/shared/routes';

/** Opens the flow for declaring or editing a family member. */
export function useOpenDeclaration() {
  const navigation = useNavigation();
  const { profileHandlerInfos, setProfileHandlerInfos } = useProfileHandlerInfos();
  return (
    rightOwnerOperationType: RIGHT_OWNER_OPERATION_TYPE,
    params: RootStackParams['RightOwnersStack'],
  ) => {
    const organization = profileHandlerInfos.organizations?.find(
      ({ orgaId }) => orgaId === params.orgaId,
    );
    setProfileHandlerInfos({
      rightOwnerOperationType,
      newRightOwner: toNewRightOwner(params, organization),
    });
    navigation.navigate('RightOwnersStack', params);
  };
}
