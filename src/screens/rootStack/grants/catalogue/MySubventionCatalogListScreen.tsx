import { useNavigation } from '@react-navigation/native';

import { useLocalization } from '@/core/localization';
import { getSubventionIcons } from '@/shared/components';
import { getRowKeys } from '@/shared/getRowKeys';
import { Page, QueryBoundary } from '@/shared/page';
import { Text, View } from '@qirv-uikit';

import { getIneligibleSituations } from '../rules/eligibility';
import { useGrants } from '../useGrants';
import { MySubventionListItem } from './MySubventionListItem';

/** All grants that the user isn't eligible for. */
export function MySubventionCatalogListScreen() {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const grants = useGrants();
  const ineligible = getIneligibleSituations(grants.data ?? []);
  const keys = getRowKeys(ineligible, ({ perk }) => perk.id);
  return (
    <QueryBoundary query={grants}>
      {() => (
        <Page>
          <Text variant="bodyM1" marginBottom="spacing300">
            {i18n.t('mySubventionCatalogListScreen.description')}
          </Text>
          <View>
            {ineligible.map(({ perk }, index) => (
              <MySubventionListItem
                key={keys[index]}
                icon={getSubventionIcons(perk.type, true)}
                title={perk.name ?? ''}
                onPress={() =>
                  navigation.navigate('GestionStack', {
                    screen: 'MyIneligibleGrantDetails',
                    params: { situationId: perk.id, organizationId: perk.orgaUuid ?? '' },
                  })
                }
              />
            ))}
          </View>
        </Page>
      )}
    </QueryBoundary>
  );
}
