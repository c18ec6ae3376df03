import type { SchemaType } from '@/graphql/schemaTypes';
import { ComingSoonScreen } from '@/shared/components';
import type { RightOwnerStatus, RootRoutes } from '@/shared/routes';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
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
  RightOwnersStack: { screen: () => ComingSoonScreen, rises: true },
};
