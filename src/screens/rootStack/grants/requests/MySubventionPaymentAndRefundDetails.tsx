import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useSubventionRequestHandlerInfos } from '@/data/grants';
import { PacPerkUtilisationStatus } from '@/graphql/schema';
import { Divider, getSubventionIcons, SubventionRequestSummaryItem } from '@/shared/components';
import { Page } from '@/shared/page';
import { Button, Icon, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import type { GrantScreensParams } from '../routes';
import { describeRecap } from '../rules/recap';

/** What a request has cost or brought, with the paper that proves it. */
export function MySubventionPaymentAndRefundDetails() {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const navigation = useNavigation();
  const { params } =
    useRoute<RouteProp<GrantScreensParams, 'MySubventionPaymentAndRefundDetails'>>();
  const { subventionRequestHandlerInfos: infos } = useSubventionRequestHandlerInfos();
  const { title, lines, amountTitle, amountValue, voucher } = describeRecap(i18n, infos);
  const request = infos?.selectedPerkUtilisation;
  const isOff =
    request?.status === PacPerkUtilisationStatus.Canceled ||
    request?.status === PacPerkUtilisationStatus.Rejected;
  const amountLook = {
    variant: 'bodyM1',
    color: isOff ? 'grey600' : 'grey800',
    textDecorationLine: isOff ? 'line-through' : 'none',
  } as const;

  function openVoucher(docUuid: string) {
    void track('downloadReceipt', { perkType: infos?.type });
    navigation.navigate('GestionStack', {
      screen: 'MySubventionRequestAttachmentDisplay',
      params: {
        docUuid,
        userUuid: request?.userId ?? '',
        orgaUuid: params.orgaUuid,
        isVoucher: true,
      },
    });
  }

  return (
    <Page
      footer={
        <>
          <Divider style={{ borderColor: colors.grey300 }} />
          <View flexDirection="row" justifyContent="space-between" paddingVertical="spacing100">
            <Text {...amountLook}>{amountTitle}</Text>
            <Text {...amountLook} weight="bold">
              {amountValue}
            </Text>
          </View>
          {voucher && (
            <Button
              type="secondary"
              testID="tivra-subvention-summary-cta-next"
              label={voucher.label}
              onPress={() => openVoucher(voucher.id)}
            />
          )}
        </>
      }
    >
      <View flexDirection="row" alignItems="center" gap="spacing100">
        <View padding="spacing25" borderRadius="radii100" style={{ backgroundColor: '#FFF2C4' }}>
          <Icon svg={getSubventionIcons(infos?.type)} size={26} />
        </View>
        <Text role="heading" variant="headingS" weight="medium" flex={1}>
          {title}
        </Text>
      </View>
      <Divider style={{ borderColor: colors.grey300 }} />
      <View>
        {lines.map((line, index) => (
          <SubventionRequestSummaryItem key={index} {...line} />
        ))}
      </View>
    </Page>
  );
}
