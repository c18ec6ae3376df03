import { ProgressTivraHeader } from '@/shared/headers';
import type { RouteTable } from '@/shared/routes';

import { ActivationScanScreen } from './ActivationScanScreen';
import { CardActivationHeader } from './CardActivationHeader';
import { CardActivationModeScreen } from './CardActivationModeScreen';
import { CardActivationSuccessModal } from './CardActivationSuccessModal';
import { FoodCardActivationModal } from './FoodCardActivationModal';
import { MultiCardActivationModal } from './MultiCardActivationModal';
import { MultiCardActivationScannedDataModal } from './MultiCardActivationScannedDataModal';
import { MultiCardLastDigitsModal } from './MultiCardLastDigitsModal';
import type { CardActivationStackParams } from './params';

export const cardActivationStack: RouteTable<CardActivationStackParams> = {
  CardActivationModeScreen: {
    screen: () => CardActivationModeScreen,
    title: 'cardActivationModeScreen.title',
    header: (props) => <CardActivationHeader {...props} hasAmount />,
  },
  MultiCardActivationModal: {
    screen: () => MultiCardActivationModal,
    title: 'purchaseMultiCardActivation.firstStep.title',
    header: (props) => <ProgressTivraHeader {...props} stepsValue={[1, 2]} />,
  },
  MultiCardLastDigitsModal: {
    screen: () => MultiCardLastDigitsModal,
    title: 'purchaseMultiCardActivation.secondStep.title',
    header: (props) => <ProgressTivraHeader {...props} stepsValue={[2, 2]} />,
  },
  FoodCardActivationModal: {
    screen: () => FoodCardActivationModal,
    title: 'cardActivationModeScreen.title',
    header: (props) => <CardActivationHeader {...props} />,
  },
  CardScan: { screen: () => ActivationScanScreen, header: 'none', isDark: true },
  MultiCardActivationScannedDataModal: {
    screen: () => MultiCardActivationScannedDataModal,
    title: 'cardActivationModeScreen.title',
    header: (props) => <CardActivationHeader {...props} hasAmount />,
  },
  CardActivationSuccess: {
    screen: () => CardActivationSuccessModal,
    title: 'MultiCardActivationSuccessModal.title',
    header: (props) => <CardActivationHeader {...props} noHeaderLeft noHeaderRight />,
  },
};
