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
        labelStocks?.length ? <TicketChoice labels={labelStocks} /> : <NoTickets />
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

function TicketChoice({ labels }: { labels: LabelStock[] }) {
  const { i18n } = useLocalization();
  const translate = useTranslationApi();
  const { params } = useRoute<RouteProp<PurchaseStackParams, 'CalculatorByQuantity'>>();
  const navigation = useNavigation<NativeStackNavigationProp<PurchaseStackParams>>();
  const { selection, discountRatio, choose, isValid, summary, tryAgain } =
    useQuantityCalculator(params);
  const [open, setOpen] = useState<LabelStock>();
  const sheet = useRef<BottomModalV2Ref>(null);
  const { shop } = params;
  const named = labels.filter(({ label }) => label.titles);
  const keys = getRowKeys(named, ({ label }) => label.id);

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
              tryAgain && {
                label: i18n.t('genericErrorScreen.refetchButtonLabel'),
                onPress: tryAgain,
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
      {named.map((labelStock, index) => (
        <Fragment key={keys[index]}>
          {index > 0 && <Divider />}
          <CardSelectItem
            imageSrc={shop.pictureBlockMobileUrl ?? ''}
            title={translate(labelStock.label.titles)?.text ?? ''}
            label={formatMoney(discount(labelStock.price, discountRatio))}
            discountLabel={discountRatio ? formatMoney(labelStock.price) : undefined}
            value={getLabelValue(selection, labelStock)}
            onPress={() => {
              setOpen(labelStock);
              sheet.current?.present();
            }}
          />
        </Fragment>
      ))}
      <BottomModalV2 ref={sheet}>
        {open && (
          <CalculatorByQuantityModalContent
            labelQuantity={getChoices(open)}
            quantitySelected={getLabelValue(selection, open)}
            handleQuantity={(quantity) => {
              choose(open, quantity);
              sheet.current?.dismiss();
            }}
            handleIcon={() => sheet.current?.dismiss()}
          />
        )}
      </BottomModalV2>
    </Page>
  );
}
