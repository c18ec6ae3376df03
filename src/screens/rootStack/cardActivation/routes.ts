import type { SchemaType } from '@/graphql/schemaTypes';
import { ComingSoonScreen } from '@/shared/components';
import type { CardShowPinFlow, PhysicalCardType, RootRoutes } from '@/shared/routes';

export type CardActivationParams = {
  screen: 'CardActivationModeScreen' | 'FoodCardActivationModal';
  cardId: string;
  cardType: PhysicalCardType;
  cardShowPinFlow: CardShowPinFlow;
  item?: SchemaType<'PurchasedCard'>;
  amount?: SchemaType<'Money'>;
  cardInformation?: { expirationDate?: string };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CardActivation: CardActivationParams;
    }
  }
}

export const cardActivationRoutes: RootRoutes = {
  CardActivation: { screen: () => ComingSoonScreen },
};
