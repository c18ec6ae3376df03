import { Pressable } from 'react-native';

import { useLocalization } from '@/core/localization';
import type { DetailedSituation } from '@/data/grants';
import { Divider } from '@/shared/components';
import { formatLiteralDate, formatMoney } from '@/shared/format';
import { Icon, Text, View } from '@qirv-uikit';
import { CaretRight, useTheme } from '@tivra-uikit';

import { isTicketGrant, toEuros } from '../rules/amounts';
import { getMyRequestStatus } from '../rules/requestStatus';
import { getMyRequestIcon } from './requestIcons';

type Utilisation = NonNullable<DetailedSituation['perk']['utilisation']>;

interface PastRequestItemProps {
  request: NonNullable<Utilisation['utilisations']>[number];
  type: DetailedSituation['perk']['type'];
  /** Set if the grant is for children. */
  childName?: string | null;
  isLastElement: boolean;
  onPress: () => void;
}

/** A past request on its grant's page. */
export function PastRequestItem({
  request,
  type,
  childName,
  isLastElement,
  onPress,
}: PastRequestItemProps) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const status = getMyRequestStatus(i18n, request.status);

  function describeRequest(): string {
    const value = request.quantity;
    if (isTicketGrant(type) && typeof value === 'number') {
      return value === 1
        ? i18n.t('mySubventionsDetailScreen.pastRequestTicketQuantity', { value })
        : i18n.t('mySubventionsDetailScreen.pastRequestTicketQuantities', { value });
    }
    const amount = request.requestAmount && formatMoney(toEuros(request.requestAmount));
    return amount || i18n.t('mySubventionsDetailScreen.pastRequestWithoutAmount');
  }

  return (
    <>
      <Pressable testID="tivra-subvention-request-item" role="button" onPress={onPress}>
        <View flexDirection="row" alignItems="center" gap="spacing150">
          <View
            width={40}
            height={40}
            alignItems="center"
            justifyContent="center"
            borderWidth={1}
            borderColor="grey300"
            borderRadius="radii1000"
          >
            <Icon svg={getMyRequestIcon(type)} size={24} color="#333333" />
          </View>
          <View flex={1} gap="spacing50">
            <Text variant="bodyM2" weight="medium" numberOfLines={1} style={{ color: '#1A1B1D' }}>
              {childName ? `${describeRequest()} - ${childName}` : describeRequest()}
            </Text>
            <View flexDirection="row" flexWrap="wrap" alignItems="center" gap="spacing25">
              {status && (
                <>
                  <Text variant="bodyS2" weight="medium" style={{ color: status.color }}>
                    {status.label}
                  </Text>
                  <Text variant="captionM1" style={{ color: '#636369' }}>
                    •
                  </Text>
                </>
              )}
              <Text variant="bodyS2" color="grey700" numberOfLines={1} flexShrink={1}>
                {formatLiteralDate(request.createTimestamp)}
              </Text>
            </View>
          </View>
          <Icon svg={CaretRight} size={20} color={colors.grey700} />
        </View>
      </Pressable>
      {!isLastElement && <Divider marginVertical="spacing200" borderColor="grey300" />}
    </>
  );
}
