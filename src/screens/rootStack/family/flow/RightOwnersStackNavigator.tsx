import { useRoute, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useLocalization } from '@/core/localization';
import {
  getStackProps,
  renderRoutes,
  type RootStackParams,
  type RouteTable,
} from '@/shared/routes';

import { RightOwnerFileUpload } from './RightOwnerFileUpload';
import { RightOwnerForm } from './RightOwnerForm';
import { RightOwnerMaritalStatus } from './RightOwnerMaritalStatus';
import { RightOwnerValidation } from './RightOwnerValidation';
import { StepHeader } from './StepHeader';
import type { FlowParams } from './steps';

const header = (props: Parameters<typeof StepHeader>[0]) => <StepHeader {...props} />;

export const declarationSteps: RouteTable<FlowParams> = {
  RightOwnerForm: { screen: () => RightOwnerForm, header },
  RightOwnerFileUpload: { screen: () => RightOwnerFileUpload, header },
  RightOwnerValidation: { screen: () => RightOwnerValidation, header },
  RightOwnerMaritalStatus: { screen: () => RightOwnerMaritalStatus, header },
};

const Stack = createNativeStackNavigator();

/** The flow for declaring or editing a partner or a child. */
export function RightOwnersStackNavigator() {
  const { i18n } = useLocalization();
  const { params } = useRoute<RouteProp<RootStackParams, 'RightOwnersStack'>>();
  return (
    <Stack.Navigator
      {...getStackProps()}
      screenOptions={{ animation: 'fade' }}
      initialRouteName={
        params.rightOwnerType === 'PARTNER' ? 'RightOwnerMaritalStatus' : 'RightOwnerForm'
      }
    >
      {renderRoutes(Stack, declarationSteps, i18n)}
    </Stack.Navigator>
  );
}
