import Animated, { FadeIn } from 'react-native-reanimated';
import { StyleSheet } from 'react-native';

import { emptyArchive } from '@/assets/illustrations/emptyArchive';
import { emptyExpired } from '@/assets/illustrations/emptyExpired';
import { emptyOrders } from '@/assets/illustrations/emptyOrders';
import { useLocalization } from '@/core/localization';
import { GenericEmptyState } from '@/shared/components';
import { useScreenSpacing } from '@qirv-uikit';

import type { PurchasesTabKey } from '../tabs/purchasesTabs';

const pictures = { tabActive: emptyOrders, tabArchive: emptyArchive, tabExpire: emptyExpired };
const texts = { tabActive: 'available', tabArchive: 'archive', tabExpire: 'expire' } as const;

/** Delayed, so that it does not replace the last row abruptly. */
const enter = FadeIn.delay(200).duration(100);

export function EmptyPurchasesComponent({ routeKey }: { routeKey: PurchasesTabKey }) {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const text = texts[routeKey];
  return (
    <Animated.View
      testID="tivra-purchases-empty-component"
      entering={enter}
      style={[styles.page, { paddingHorizontal: margin }]}
    >
      <GenericEmptyState
        icon={pictures[routeKey]}
        title={i18n.t(`genericEmptyState.purchase.${text}.title`)}
        description={i18n.t(`genericEmptyState.purchase.${text}.description`)}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
