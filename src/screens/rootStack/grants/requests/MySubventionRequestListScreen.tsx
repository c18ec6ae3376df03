import { useNavigation } from '@react-navigation/native';
import { FlatList } from 'react-native';

import { noRequests } from '@/assets/illustrations/noRequests';
import { useCustomQuery } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { allRequests, GET_SUBVENTIONS_SEARCH } from '@/data/grants';
import { PacPerkType, PacPerkUtilisationStatus } from '@/graphql/schema';
import { Divider, GenericEmptyState, getSubventionIcons } from '@/shared/components';
import { formatLiteralDate } from '@/shared/format';
import { getRowKeys } from '@/shared/getRowKeys';
import { PageFrame, QueryBoundary, usePageEnd, usePullToRefresh } from '@/shared/page';
import { useScreenSpacing } from '@qirv-uikit';

import { getMyRequestStatus, getMyRequestValue } from '../rules/requestStatus';
import { MySubventionRequestListItem } from './MySubventionRequestListItem';

/** All of the user's requests, across employers. */
export function MySubventionRequestListScreen() {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const paddingBottom = usePageEnd();
  const navigation = useNavigation();
  const requests = useCustomQuery(GET_SUBVENTIONS_SEARCH, { variables: allRequests });
  const refreshControl = usePullToRefresh(requests.refetch);
  const items = requests.data?.authenticatedUser?.perkUtilisations?.utilisations;
  const keys = getRowKeys(items, ({ uuid }) => uuid);
  return (
    <QueryBoundary query={requests}>
      {() => (
        <PageFrame isOpenEnded>
          <FlatList
            data={items}
            keyExtractor={(_, index) => String(keys[index])}
            refreshControl={refreshControl}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{ flexGrow: 1, paddingBottom }}
            ItemSeparatorComponent={() => <Divider style={{ marginHorizontal: margin }} />}
            ListEmptyComponent={
              <GenericEmptyState
                icon={noRequests}
                title={i18n.t('mySubventionRequestListScreen.emptyState.title')}
                description={i18n.t('mySubventionRequestListScreen.emptyState.description')}
                style={{ marginHorizontal: margin }}
              />
            }
            renderItem={({ item: { perk, ...request } }) => (
              <MySubventionRequestListItem
                icon={getSubventionIcons(perk?.type)}
                title={perk?.name ?? ''}
                status={getMyRequestStatus(i18n, request.status)}
                value={
                  perk?.type === PacPerkType.Other
                    ? undefined
                    : getMyRequestValue(i18n, request, perk?.type)
                }
                date={formatLiteralDate(request.createTimestamp)}
                crossOutTitle={request.status === PacPerkUtilisationStatus.Canceled}
                onPress={() =>
                  navigation.navigate('GestionStack', {
                    screen: 'MySubventionRequestDetail',
                    params: {
                      situationId: perk?.id ?? '',
                      organizationId: perk?.orgaUuid ?? '',
                      createTimestamp: request.createTimestamp ?? '',
                    },
                  })
                }
              />
            )}
          />
        </PageFrame>
      )}
    </QueryBoundary>
  );
}
