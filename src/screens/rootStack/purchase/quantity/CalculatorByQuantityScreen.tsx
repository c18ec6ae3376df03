import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Fragment, useEffect, useRef, useState } from 'react';

import { emptyShop } from '@/assets/illustrations/emptyShop';
import { track } from '@/core/analytics';
import { useCustomQuery } from '@/core/gateway';
import { useLocalization, useTranslationApi } from '@/core/localization';
import { GET_LABEL_STOCKS, type LabelStock } from '@/data/purchase';
import { Divider, GenericEmptyState } from '@/shared/components';
import { formatMoney } from '@/shared/format';
import { getRowKeys } from '@/shared/getRowKeys';
import { useReturnToForeground } from '@/shared/hooks';
import { Page, QueryBoundary } from '@/shared/page';
import type { RootStackParams } from '@/shared/routes';
import { BottomModalV2, type BottomModalV2Ref } from '@qirv-uikit';
import { Button } from '@tivra-uikit';

import { StatusCard } from '../calculator/StatusCard';
import type { PurchaseStackParams } from '../routes';
import { useStartPurchase } from '../useStartPurchase';
import { CalculatorByQuantityModalContent } from './CalculatorByQuantityModalContent';
import { CardSelectItem } from './CardSelectItem';
import { discount, getChoices, getLabelValue } from './quantityRules';
import { useQuantityCalculator } from './useQuantityCalculator';

/** First step for shops that sell tickets: which ones, and how many. */
export function CalculatorByQuantityScreen() {
  const { params } = useRoute<RouteProp<PurchaseStackParams, 'CalculatorByQuantity'>>();
  useStartPurchase(params);
  const labels = useCustomQuery(GET_LABEL_STOCKS, {
    variables: { shopId: params.shop.id },
    fetchPolicy: 'network-only',
  });

  useReturnToForeground(() => void labels.refetch().catch(() => undefined));
  useEffect(() => void track('enterAmount'), []);

  return (
    <QueryBoundary query={labels}>
      {({ labelStocks }) =>
        labelStocks?.length ? <TicketSelection labels={labelStocks} /> : <NoTickets />
      }
    </QueryBoundary>
  );
}

function NoTickets() {
  const { i18n } = useLocalization();
  const { endowment } = useRoute<RouteProp<PurchaseStackParams, 'CalculatorByQuantity'>>().params;
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const texts = 'genericEmptyState.calculatorByQuantity';
  return (
    <Page>
      <GenericEmptyState
        icon={emptyShop}
        title={i18n.t(`${texts}.title`)}
        description={i18n.t(`${texts}.description`)}
        labelCTA={i18n.t(`${texts}.labelCTA`)}
        onPress={() =>
          navigation.popTo('EndowmentStack', {
            screen: 'OfferWall',
            params: { id: String(endowment.wallet.id) },
          })
        }
      />
    </Page>
  );
}

function TicketSelection({ labels }: { labels: LabelStock[] }) {
  const { i18n } = useLocalization();
  const translate = useTranslationApi();
  const { params } = useRoute<RouteProp<PurchaseStackParams, 'CalculatorByQuantity'>>();
  const navigation = useNavigation<NativeStackNavigationProp<PurchaseStackParams>>();
  const { selection, discountRatio, setQuantity, isValid, summary, retry } =
    useQuantityCalculator(params);
  const [openTicket, setOpenTicket] = useState<LabelStock>();
  const sheet = useRef<BottomModalV2Ref>(null);
  const { shop } = params;
  const titledLabels = labels.filter(({ label }) => label.titles);
  const keys = getRowKeys(titledLabels, ({ label }) => label.id);

  function goToNextStep() {
    if (shop.cardType === 'MULTI') return navigation.navigate('Shipping');
    navigation.navigate(
      shop.metaData?.identityRequired ? 'NominativeScreen' : 'SummaryTransaction',
    );
  }

  return (
    <Page
      note={
        selection.length > 0 && (
          <StatusCard
            summary={summary}
            action={
              retry && {
                label: i18n.t('genericErrorScreen.refetchButtonLabel'),
                onPress: retry,
              }
            }
          />
        )
      }
      footer={
        <Button
          testID="tivra-quantity-submit"
          label={i18n.t('calculatorByQuantity.confirmButton')}
          disabled={!isValid}
          onPress={goToNextStep}
        />
      }
    >
      {titledLabels.map((labelStock, index) => (
        <Fragment key={keys[index]}>
          {index > 0 && <Divider />}
          <CardSelectItem
            imageSrc={shop.pictureBlockMobileUrl ?? ''}
            title={translate(labelStock.label.titles)?.text ?? ''}
            label={formatMoney(discount(labelStock.price, discountRatio))}
            discountLabel={discountRatio ? formatMoney(labelStock.price) : undefined}
            value={getLabelValue(selection, labelStock)}
            onPress={() => {
              setOpenTicket(labelStock);
              sheet.current?.present();
            }}
          />
        </Fragment>
      ))}
      <BottomModalV2 ref={sheet}>
        {openTicket && (
          <CalculatorByQuantityModalContent
            labelQuantity={getChoices(openTicket)}
            quantitySelected={getLabelValue(selection, openTicket)}
            handleQuantity={(quantity) => {
              setQuantity(openTicket, quantity);
              sheet.current?.dismiss();
            }}
            handleIcon={() => sheet.current?.dismiss()}
          />
        )}
      </BottomModalV2>
    </Page>
  );
}
