import { useRoute, type RouteProp } from '@react-navigation/native';

import { useCustomQuery } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { GET_SITUATION_BY_ID } from '@/data/grants';
import type { PacPerkType } from '@/graphql/schema';
import { GenericErrorComponent, getSubventionIcons } from '@/shared/components';
import { Page, QueryBoundary } from '@/shared/page';

import { useGrantHeader } from '../headers/useGrantHeader';
import { SubventionDetailDescription } from '../parts/SubventionDetailDescription';
import { SubventionDetailInformation } from '../parts/SubventionDetailInformation';
import { SubventionDetailInformationFormatter } from '../parts/SubventionDetailInformationFormatter';
import { SubventionDetailItem } from '../parts/SubventionDetailItem';
import type { GrantScreensParams } from '../routes';
import { getIneligibleSituations } from '../rules/eligibility';

/** A grant that the user isn't eligible for, and why. */
export function MyIneligibleGrantDetailsScreen() {
  const { params } = useRoute<RouteProp<GrantScreensParams, 'MyIneligibleGrantDetails'>>();
  const grant = useCustomQuery(GET_SITUATION_BY_ID, {
    variables: { perkId: params.situationId, organizationId: params.organizationId },
  });
  const situation = grant.data?.organization?.situation;
  const perk = situation?.perk;
  useGrantHeader(perk?.name, { perkType: perk?.type });

  return (
    <QueryBoundary query={grant}>
      {() =>
        situation && perk ? (
          <Page onRefresh={grant.refetch}>
            {getIneligibleSituations([situation]).length > 0 && (
              <IneligibilityNotice type={perk.type} />
            )}
            <SubventionDetailDescription content={perk.description} />
          </Page>
        ) : (
          <GenericErrorComponent />
        )
      }
    </QueryBoundary>
  );
}

function IneligibilityNotice({ type }: { type: PacPerkType | null }) {
  const { i18n } = useLocalization();
  return (
    <>
      <SubventionDetailItem
        disabled
        icon={getSubventionIcons(type, true)}
        title={i18n.t('myIneligibleGrantDetailsScreen.profileInEligibleTitle')}
        subDescription={i18n.t('myIneligibleGrantDetailsScreen.descriptionOfInEligible')}
      />
      <SubventionDetailInformation>
        <SubventionDetailInformationFormatter
          label={i18n.rich('myIneligibleGrantDetailsScreen.informationText', {
            value: i18n.t('myIneligibleGrantDetailsScreen.informationUpdateProfileText'),
          })}
        />
      </SubventionDetailInformation>
    </>
  );
}
