import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { useLocalization } from '@/core/localization';
import { PacPerkType, PacPerkUtilisationStatus } from '@/graphql/schema';
import { CustomTrans, GenericErrorComponent, getSubventionIcons } from '@/shared/components';
import { formatLiteralDate } from '@/shared/format';
import { getRowKeys } from '@/shared/getRowKeys';
import { Page, QueryBoundary } from '@/shared/page';
import { Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { SubventionDetailItem } from '../parts/SubventionDetailItem';
import type { GrantScreensParams } from '../routes';
import { getPaymentTitle, hasPayment, isCancellable } from '../rules/requestPage';
import {
  getMyRequestDescriptionCard,
  getMyRequestStatus,
  getMyRequestValue,
} from '../rules/requestStatus';
import { CancelRequest } from './CancelRequest';
import { MySubventionRequestDetailCardItem } from './MySubventionRequestDetailCardItem';
import { PayShare } from './PayShare';
import { RefusalReason } from './RefusalReason';
import { useRequestDetail, type RequestDetail } from './useRequestDetail';

/** A request: its status, its documents, and its payment or refund. */
export function MySubventionRequestDetail() {
  const { params } = useRoute<RouteProp<GrantScreensParams, 'MySubventionRequestDetail'>>();
  const query = useRequestDetail(params);
  return (
    <QueryBoundary query={query}>
      {(detail) =>
        detail ? <Request {...detail} onRefresh={query.refetch} /> : <GenericErrorComponent />
      }
    </QueryBoundary>
  );
}

function Request({
  situation,
  request,
  onRefresh,
}: RequestDetail & { onRefresh: () => Promise<unknown> }) {
  const { i18n } = useLocalization();
  const { textVariants } = useTheme();
  const navigation = useNavigation();
  const { perk } = situation;
  const status = getMyRequestStatus(i18n, request.status);
  const explanation = getMyRequestDescriptionCard(
    i18n,
    request.status,
    perk.type,
    formatLiteralDate(request.statusUpdate?.at(-1)?.timestamp) ?? '',
  );
  const isRefund = perk.type === PacPerkType.Reimbursement;
  const documentKeys = getRowKeys(request.documents, ({ id }) => id);

  return (
    <Page onRefresh={onRefresh} footer={<NextStep situation={situation} request={request} />}>
      <SubventionDetailItem
        icon={getSubventionIcons(perk.type)}
        title={getMyRequestValue(i18n, request, perk.type)}
        crossOutTitle={request.status === PacPerkUtilisationStatus.Canceled}
        subDescription={formatLiteralDate(request.createTimestamp) ?? undefined}
        badge={status}
      />
      {explanation && (
        <View
          padding="spacing150"
          borderRadius="radii100"
          style={{ backgroundColor: status?.background }}
        >
          <CustomTrans
            label={explanation}
            variant={textVariants.bodyS1}
            textStyle={{ textAlign: 'center' }}
          />
        </View>
      )}
      {!!request.benefComment?.value && (
        <Section title={i18n.t('mySubventionRequestDetail.comment')}>
          <Text variant="bodyM1" color="grey700">{`“${request.benefComment.value}”`}</Text>
        </Section>
      )}
      {!!request.documents?.length && (
        <Section
          title={
            isRefund
              ? i18n.t('mySubventionRequestDetail.attachment.voucherTitle')
              : i18n.t('mySubventionRequestDetail.attachment.title')
          }
        >
          {request.documents.map(({ id, name }, index) => (
            <MySubventionRequestDetailCardItem
              key={documentKeys[index]}
              name={name ?? ''}
              onPress={() =>
                navigation.navigate('GestionStack', {
                  screen: 'MySubventionRequestAttachmentDisplay',
                  params: {
                    docUuid: id,
                    userUuid: request.userId ?? '',
                    orgaUuid: perk.orgaUuid ?? '',
                    isVoucher: false,
                  },
                })
              }
            />
          ))}
        </Section>
      )}
      {hasPayment(perk) && <Payment situation={situation} request={request} />}
      <Section title={i18n.t('mySubventionRequestDetail.situation')}>
        <MySubventionRequestDetailCardItem
          name={perk.name ?? ''}
          onPress={() =>
            navigation.navigate('GestionStack', {
              screen: 'MySubventionsDetail',
              params: { organizationId: perk.orgaUuid ?? '', situationId: perk.id },
            })
          }
        />
      </Section>
    </Page>
  );
}

function NextStep({ situation, request }: RequestDetail) {
  const { perk } = situation;
  if (isCancellable(perk, request)) return <CancelRequest perk={perk} request={request} />;
  if (request.status === PacPerkUtilisationStatus.Rejected) {
    return <RefusalReason reason={request.rejectedComment?.value} />;
  }
  return <PayShare situation={situation} request={request} />;
}

function Section({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View gap="spacing100" marginTop="spacing100">
      {title && (
        <Text role="heading" variant="bodyM1" weight="bold">
          {title}
        </Text>
      )}
      {children}
    </View>
  );
}

/** Link to the payment or refund details. */
function Payment({ situation, request }: RequestDetail) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const { perk } = situation;

  return (
    <Section title={getPaymentTitle(i18n, perk, request)}>
      <MySubventionRequestDetailCardItem
        name={i18n.t('mySubventionRequestDetail.reimbursement.description')}
        onPress={() =>
          navigation.navigate('GestionStack', {
            screen: 'MySubventionPaymentAndRefundDetails',
            params: {
              situationId: perk.id,
              organizationId: perk.orgaUuid ?? '',
              createTimestamp: request.createTimestamp ?? '',
            },
          })
        }
      />
    </Section>
  );
}
