import type { HandleMultiShopCardModalName, RootRoutes } from '@/shared/routes';

import { AmountErrorModal } from './AmountErrorModal';
import { HandleMultiShopCardModal } from './HandleMultiShopCardModal';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AmountErrorModal: {
        inferiorAmount?: string;
        superiorAmount?: string;
        setInferiorAmountCallback?: () => void;
        setSuperiorAmountCallback?: () => void;
      };
      HandleMultiShopCardModal: {
        modalName: HandleMultiShopCardModalName;
        title: string;
        content: string;
        secondaryContent: string;
        primaryLabel: string;
        secondaryLabel: string;
        data: { id: string };
      };
    }
  }
}

export const modalRoutes: RootRoutes = {
  AmountErrorModal: {
    screen: () => AmountErrorModal,
    title: 'amountErrorModal.title',
    rises: true,
  },
  HandleMultiShopCardModal: {
    screen: () => HandleMultiShopCardModal,
    rises: true,
    options: ({ route }) => ({ headerTitle: route.params.title }),
  },
};
