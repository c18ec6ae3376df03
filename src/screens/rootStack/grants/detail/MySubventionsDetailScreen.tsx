import {
  useNavigation,
  useRoute,
  type NavigationProp,
  type RouteProp,
} from '@react-navigation/native';
import { use, useRef } from 'react';

import { useLocalization } from '@/core/localization';
import { useNow } from '@/core/state';
import type { DetailedSituation } from '@/data/grants';
import { GenericErrorComponent, getSubventionIcons } from '@/shared/components';
import { getRowKeys } from '@/shared/getRowKeys';
import { Page, PartialDataNotice, QueryBoundary } from '@/shared/page';
import {
  type BottomModalV2Ref,
  BottomSnackbarContext,
  Button,
  SnackbarType,
  Text,
  View,
} from '@qirv-uikit';

import { useGrantHeader } from '../headers/useGrantHeader';
import { PastRequestItem } from '../parts/PastRequestItem';
import { SubventionDetailDescription } from '../parts/SubventionDetailDescription';
import { SubventionDetailInformation } from '../parts/SubventionDetailInformation';
import { SubventionDetailInformationFormatter } from '../parts/SubventionDetailInformationFormatter';
import { SubventionDetailItem } from '../parts/SubventionDetailItem';
import type { GrantScreensParams } from '../routes';
import {
  canStartRequest,
  disabledDetailItem,
  getChildrenAvailableForRequest,
  showAddRibCta,
  showCta,
  type HasBankDetails,
} from '../rules/availability';
import { getChildNameFromUtilisation, isForChildren } from '../rules/beneficiaries';
import {
  getDescription,
  getMySubventionDetailTitleCard,
  getSubDescription,
} from '../rules/cardTexts';
import { getMySubventionDetailInformation } from '../rules/informationLines';
import { getStockWarning } from '../rules/tickets';
import { RequestResult } from './RequestResult';
import { SubventionChildrenAndUsageBottomModal } from './SubventionChildrenAndUsageBottomModal';
import { useGrantDetail } from './useGrantDetail';
import { useRequestStart } from './useRequestStart';

/** A grant: what is left of it, past requests and the button for a new one. */
export function MySubventionsDetailScreen() {
  const { i18n } = useLocalization();
  const { params } = useRoute<RouteProp<GrantScreensParams, 'MySubventionsDetail'>>();
  const { setParams } = useNavigation<NavigationProp<GrantScreensParams, 'MySubventionsDetail'>>();
  const grant = useGrantDetail(params.situationId, params.organizationId);
  const perk = grant.data?.situation?.perk;
  useGrantHeader(perk?.name, { perkType: perk?.type, ancvType: perk?.ancvType });

  return (
    <QueryBoundary query={grant}>
      {({ situation, hasBankDetails }) =>
        situation ? (
          <>
            {grant.areBankDetailsUnknown && (
              <PartialDataNotice
                text={i18n.t('mySubventionsDetailScreen.bankDetailsUnread')}
                isLoading={grant.loading}
                onRetry={grant.refetch}
              />
            )}
            <Grant
              situation={situation}
              hasBankDetails={hasBankDetails}
              organizationId={params.organizationId}
              onRefresh={grant.refetch}
            />
            {params.modalToShow && (
              <RequestResult
                situation={situation}
                result={params.modalToShow}
                onSuccess={() => void grant.refetch().catch(() => undefined)}
                onClosed={() => setParams({ modalToShow: undefined })}
              />
            )}
          </>
        ) : (
          <GenericErrorComponent />
        )
      }
    </QueryBoundary>
  );
}

interface GrantProps {
  situation: DetailedSituation;
  hasBankDetails: HasBankDetails;
  organizationId: string;
  onRefresh: () => Promise<unknown>;
}

function Grant({ situation, hasBankDetails, organizationId, onRefresh }: GrantProps) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const { showBottomSnackbar } = use(BottomSnackbarContext);
  const sheet = useRef<BottomModalV2Ref>(null);
  const now = useNow();
  const { startRequest, refetchGrant } = useRequestStart(situation, organizationId);
  const { perk } = situation;
  const forChildren = isForChildren(situation);
  const isDisabled = disabledDetailItem(situation, hasBankDetails);
  const stockWarning = getStockWarning(i18n, situation);
  const lines = getMySubventionDetailInformation(i18n, situation, hasBankDetails);
  const canRequest = showCta(situation, now, hasBankDetails);
  const hasRequests = !!perk.utilisation?.utilisations?.length;

  function openRequest() {
    if (perk.multiUsage && !forChildren) startRequest();
    else sheet.current?.present();
  }

  return (
    <>
      <Page
        onRefresh={onRefresh}
        footer={
          canRequest && (
            <Button label={i18n.t('mySubventionsDetailScreen.labelCTA')} onPress={openRequest} />
          )
        }
      >
        <SubventionDetailItem
          icon={getSubventionIcons(perk.type, isDisabled)}
          title={getMySubventionDetailTitleCard(i18n, situation, hasBankDetails)}
          description={getDescription(i18n, situation, hasBankDetails)}
          subDescription={getSubDescription(i18n, situation, now, hasBankDetails)}
          disabled={isDisabled}
          soonOutOfStockBadgeText={forChildren ? undefined : stockWarning}
        />
        {forChildren && stockWarning && (
          <SubventionDetailInformation>
            <StockWarning text={stockWarning} />
          </SubventionDetailInformation>
        )}
        {lines.length > 0 && (
          <SubventionDetailInformation>
            {lines.map(({ consumed, ...labels }, index) => (
              <SubventionDetailInformationFormatter
                key={index}
                label={i18n.rich('mySubventionsDetailScreen.detailInformationPattern', labels)}
                forChild={forChildren}
                consumed={consumed}
                isSoonOutOfStock={forChildren && !consumed && stockWarning !== undefined}
              />
            ))}
          </SubventionDetailInformation>
        )}
        {showAddRibCta(situation, hasBankDetails) && (
          <Button
            label={i18n.t('mySubventionsDetailScreen.addRibCta')}
            onPress={() =>
              navigation.navigate('GestionStack', {
                screen: 'RibForm',
                params: { isGestion: true },
              })
            }
          />
        )}
        {!!perk.description && (
          <SubventionDetailDescription
            content={perk.description}
            numberOfLines={hasRequests ? 3 : 10}
          />
        )}
        {hasRequests && <PastRequests situation={situation} />}
      </Page>
      <SubventionChildrenAndUsageBottomModal
        ref={sheet}
        childrenAvailable={getChildrenAvailableForRequest(situation)}
        singleUse={!perk.multiUsage}
        isUnavailable={!canRequest}
        checkAvailability={async (roUuid) =>
          canStartRequest(await refetchGrant(), now, hasBankDetails, roUuid)
        }
        onUnavailable={() => {
          sheet.current?.close();
          showBottomSnackbar(i18n.t('common.sending.outdated'), SnackbarType.Info);
        }}
        handleOnPress={(roUuid) => {
          sheet.current?.close();
          startRequest(roUuid);
        }}
      />
    </>
  );
}

function StockWarning({ text }: { text: string }) {
  return (
    <Text variant="bodyS1" weight="medium" color="orange800" textAlign="center">
      {text}
    </Text>
  );
}

function PastRequests({ situation }: { situation: DetailedSituation }) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const { id, orgaUuid, type, utilisation } = situation.perk;
  const requests = utilisation?.utilisations ?? [];
  const keys = getRowKeys(requests, ({ uuid }) => uuid);
  return (
    <View>
      <Text role="heading" variant="bodyM1" weight="semi-bold" marginBottom="spacing200">
        {i18n.t('mySubventionsDetailScreen.pastRequests')}
      </Text>
      {requests.map((request, index) => (
        <PastRequestItem
          key={keys[index]}
          request={request}
          type={type}
          childName={getChildNameFromUtilisation(situation, request)}
          isLastElement={index === requests.length - 1}
          onPress={() =>
            navigation.navigate('GestionStack', {
              screen: 'MySubventionRequestDetail',
              params: {
                situationId: id,
                organizationId: orgaUuid ?? '',
                createTimestamp: request.createTimestamp ?? '',
              },
            })
          }
        />
      ))}
    </View>
  );
}
