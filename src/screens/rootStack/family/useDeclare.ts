import { useNavigation } from '@react-navigation/native';

import { useProfileHandlerInfos, type RIGHT_OWNER_OPERATION_TYPE } from '@/data/profile';
import type { RootStackParams } from '@/shared/routes';

/** Opens the steps by which somebody of the family is declared or changed. */
export function useDeclare() {
  const navigation = useNavigation();
  const { setProfileHandlerInfos } = useProfileHandlerInfos();
  return (
    rightOwnerOperationType: RIGHT_OWNER_OPERATION_TYPE,
    params: RootStackParams['RightOwnersStack'],
  ) => {
    setProfileHandlerInfos({ rightOwnerOperationType });
    navigation.navigate('RightOwnersStack', params);
  };
}
