import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { CustomKeyboard, Divider } from '@/shared/components';
import { formatMoney } from '@/shared/format';
import { Page } from '@/shared/page';
import { type BottomModalV2Ref, Button, coinIcon, Icon, Text, View } from '@qirv-uikit';

import { useStep } from '../steps/useStep';
import { ANCVPaperItemList } from './ANCVPaperItemList';
import { AncvRequestModal } from './AncvRequestModal';
import {
  applyKeyPress,
  denominations,
  getTotal,
  noVouchers,
  type Counts,
  type Denomination,
} from './voucherRules';

/** Lets the user split the amount into paper vouchers. */
export function MySubventionAncvRequestPaperScreen() {
  const { i18n } = useLocalization();
  const { request, goToNextStep } = useStep('MySubventionAncvRequestPaper');
  const [counts, setCounts] = useState<Counts>(noVouchers);
  const [editedDenomination, setEditedDenomination] = useState<Denomination>();
  const sheet = useRef<BottomModalV2Ref>(null);
  const scrollRef = useRef<ScrollViewInstance>(null);
  const { currency = 'EUR', value: amount = '0' } = request.amount ?? {};
  const total = getTotal(counts);
  const remaining = Number(amount) - total;

  const setCount = (value: Denomination, count: number) =>
    setCounts((previous) => ({ ...previous, [`denomination${value}`]: count }));

  function changeCount(value: Denomination, by: 1 | -1) {
    setCount(value, Math.max(0, counts[`denomination${value}`] + by));
    void track(`stepper${by > 0 ? 'Plus' : 'Minus'}ANCVPaper${value}`);
  }

  function closeKeypad() {
    void track(`manualEntryANCVPaper${editedDenomination}`, {
      maximumAmount: amount,
      amount10: counts.denomination10,
      amount20: counts.denomination20,
      amount25: counts.denomination25,
      amount50: counts.denomination50,
    });
    setEditedDenomination(undefined);
  }

  const finish = () =>
    goToNextStep({
      amountSelected: { value: String(total), currency },
      ancvPaperDistribution: counts,
    });

  const value = formatMoney({ value: String(Math.abs(remaining)), currency }, false) ?? '';
  return (
    <View flex={1} backgroundColor="white">
      <Page
        scrollRef={scrollRef}
        footer={
          !editedDenomination && (
            <>
              <View
                flexDirection="row"
                alignItems="center"
                gap="100"
                padding="spacing150"
                borderRadius="radii100"
                backgroundColor="grey100"
              >
                <Icon svg={coinIcon} size={20} />
                <Text flex={1} aria-live="polite" variant="bodyM1" weight="medium">
                  {remaining < 0
                    ? i18n.t('mySubventionAncvRequestPaperScreen.remainingAmountExceeded', {
                        value,
                      })
                    : i18n.t('mySubventionAncvRequestPaperScreen.remainingAmount', { value })}
                </Text>
              </View>
              <Button
                label={i18n.t('mySubventionAncvRequestPaperScreen.ctaLabel')}
                disable={remaining < 0 || total === 0}
                onPress={() =>
                  remaining > 0 && !request.multiUsage ? sheet.current?.present() : finish()
                }
              />
            </>
          )
        }
      >
        <Text role="heading" variant="headingS" textAlign="center">
          {i18n.t('mySubventionAncvRequestPaperScreen.title')}
        </Text>
        <View>
          {denominations.map((denomination, index) => (
            <View key={denomination}>
              {index > 0 && <Divider />}
              <ANCVPaperItemList
                paperAmount={denomination}
                amountChoosen={counts[`denomination${denomination}`]}
                isMinusDisabled={counts[`denomination${denomination}`] === 0}
                onMinusClicked={() => changeCount(denomination, -1)}
                onPlusClicked={() => changeCount(denomination, 1)}
                onValueClicked={() => setEditedDenomination(denomination)}
                withCursor={editedDenomination === denomination}
              />
            </View>
          ))}
        </View>
      </Page>
      {editedDenomination && (
        <CustomKeyboard
          value=""
          onValue={(digit) =>
            setCount(
              editedDenomination,
              applyKeyPress(counts[`denomination${editedDenomination}`], digit),
            )
          }
          onPress={closeKeypad}
          onLayout={() => scrollRef.current?.scrollToEnd()}
        />
      )}
      <AncvRequestModal sheet={sheet} onContinue={finish} />
    </View>
  );
}
