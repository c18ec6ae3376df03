import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useLocalization } from '@/core/localization';
import { useProfileHandlerInfos, useRightsOwner, type OrganizationHandler } from '@/data/profile';
import { Divider } from '@/shared/components';
import { getRowKeys } from '@/shared/getRowKeys';
import { Page, QueryBoundary } from '@/shared/page';
import { Text, View } from '@qirv-uikit';
import { IllustrationType, InfoBanner } from '@tivra-uikit';

import { ChildrenSection } from './ChildrenSection';
import { PartnerSection } from './PartnerSection';

/** The partner and children declared to each employer. */
export function RightOwnersScreen() {
  const { i18n } = useLocalization();
  const { profileHandlerInfos, setProfileHandlerInfos } = useProfileHandlerInfos();
  const { organizations = [] } = profileHandlerInfos;
  const { loadingRightsOwnerData: loading, ...query } = useRightsOwner();
  useFocusEffect(
    useCallback(
      () => setProfileHandlerInfos({ rightOwnerOperationType: 'UNKNOWN' }),
      [setProfileHandlerInfos],
    ),
  );

  const activeOrganizations = organizations.filter(isActive);
  const keys = getRowKeys(activeOrganizations, ({ orgaId }) => orgaId);

  return (
    <QueryBoundary query={{ ...query, loading }}>
      {() => (
        <Page testID="tivra-right-owners-screen" onRefresh={query.refetch}>
          <InfoBanner
            title={i18n.t('rightOwnersScreen.bannerTitle')}
            description={i18n.t('rightOwnersScreen.bannerDescription')}
            illustrationType={IllustrationType.house}
          />
          {activeOrganizations.map((organization, index) => (
            <View key={keys[index]} gap="spacing200">
              {organizations.length > 1 && <OrganizationTitle name={organization.orgaName} />}
              {organization.partner.isActivated && <PartnerSection orgaId={organization.orgaId} />}
              {organization.children.isActivated && (
                <ChildrenSection orgaId={organization.orgaId} />
              )}
            </View>
          ))}
        </Page>
      )}
    </QueryBoundary>
  );
}

const isActive = ({ partner, children }: OrganizationHandler) =>
  partner.isActivated || children.isActivated;

function OrganizationTitle({ name }: { name: string }) {
  return (
    <View marginTop="spacing200" gap="spacing100">
      <Text role="heading" variant="bodyM1" weight="medium">
        {name}
      </Text>
      <Divider />
    </View>
  );
}
