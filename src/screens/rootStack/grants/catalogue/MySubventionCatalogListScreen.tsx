import { useNavigation } from '@react-navigation/native';

import { useLocalization } from '@/core/localization';
import { getSubventionIcons } from '@/shared/components';
import { Loaded, Page } from '@/shared/page';
import { Text, View } from '@qirv-uikit';

import { getIneligibleSituations } from '../rules/eligibility';
import { useGrants } from '../useGrants';
import { MySubventionListItem } from './MySubventionListItem';

/** Every grant that others get and the user does not. */
export function MySubventionCatalogListScreen() {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  return (
    <Loaded query={useGrants()}>
      {(situations) => (
        <Page>
          <Text variant="bodyM1" marginBottom="spacing300">
            {i18n.t('mySubventionCatalogListScreen.description')}
          </Text>
          <View>
            {getIneligibleSituations(situations).map(({ perk }) => (
              <MySubventionListItem
                key={perk.id}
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
    </Loaded>
  );
}
