import type { RouteTable } from '@/shared/routes';

import { CardActivationHeader } from './CardActivationHeader';
import { CardActivationModeScreen } from './CardActivationModeScreen';
import { CardActivationSuccessModal } from './CardActivationSuccessModal';
import { FoodCardActivationModal } from './FoodCardActivationModal';
import type { CardActivationStackParams } from './params';

export const cardActivationStack: RouteTable<CardActivationStackParams> = {
  CardActivationModeScreen: {
    screen: () => CardActivationModeScreen,
    title: 'cardActivationModeScreen.title',
  },
  FoodCardActivationModal: {
    screen: () => FoodCardActivationModal,
    title: 'cardActivationModeScreen.title',
    header: (props) => <CardActivationHeader {...props} />,
  },
  CardActivationSuccess: {
    screen: () => CardActivationSuccessModal,
    title: 'MultiCardActivationSuccessModal.title',
    header: (props) => <CardActivationHeader {...props} noHeaderLeft noHeaderRight />,
  },
};
