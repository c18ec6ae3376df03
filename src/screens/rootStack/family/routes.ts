import type { SchemaType } from '@/graphql/schemaTypes';
import { ComingSoonScreen } from '@/shared/components';
import type { RightOwnerStatus, RootRoutes } from '@/shared/routes';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RightOwners: undefined;
      RightOwnerDetails: {
        orgaId: string;
        rightOwnerType: SchemaType<'PacRightsOwnerType'>;
        badgeStatus?: RightOwnerStatus;
        rightOwnerId?: string;
        rightsOwnerRequestId?: string;
      };
      RightOwnersStack: {
        orgaId: string;
        rightOwnerType: SchemaType<'PacRightsOwnerType'>;
        badgeStatus?: RightOwnerStatus;
        rightOwnerId?: string;
        rightsOwnerRequestId?: string;
      };
    }
  }
}

export const familyRoutes: RootRoutes = {
  RightOwners: { screen: () => ComingSoonScreen, title: 'rightOwnersScreen.title' },
  RightOwnerDetails: { screen: () => ComingSoonScreen },
  RightOwnersStack: { screen: () => ComingSoonScreen, rises: true },
};
