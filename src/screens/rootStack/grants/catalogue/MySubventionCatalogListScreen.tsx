import { useNavigation } from '@react-navigation/native';

import { useCustomQuery } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { GET_AUTHENTICATED_USER_SITUATIONS } from '@/data/grants';
import { getSubventionIcons } from '@/shared/components';
import { Loaded, Page } from '@/shared/page';
import { Text, View } from '@qirv-uikit';

import { getIneligibleSituations, getSituations } from '../rules/eligibility';
import { MySubventionListItem } from './MySubventionListItem';

/** Every grant that others get and the user does not. */
export function MySubventionCatalogListScreen() {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const grants = useCustomQuery(GET_AUTHENTICATED_USER_SITUATIONS);
  return (
    <Loaded query={grants}>
      {({ authenticatedUser }) => (
        <Page>
          <Text variant="bodyM1" marginBottom="spacing300">
            {i18n.t('mySubventionCatalogListScreen.description')}
          </Text>
          <View>
            {getIneligibleSituations(getSituations(authenticatedUser)).map(({ perk }) => (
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
