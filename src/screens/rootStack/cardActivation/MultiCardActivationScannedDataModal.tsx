import { useRoute, type RouteProp } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { pickDensity } from '@/assets';
import verso from '@/assets/images/multi-card-verso-digits-id.png';
import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { AutoHeightImage } from '@/shared/components';
import { FormPage, FormTextField, required, useForm } from '@/shared/form';
import { Text, useScreenSpacing, View, type BottomModalV2Ref } from '@qirv-uikit';

import { BottomSheetErrorActivationModal } from './BottomSheetErrorActivationModal';
import { isCardCode } from './isCardCode';
import type { CardActivationStackParams } from './params';
import { useMultiCardActivation } from './useMultiCardActivation';

const picture = pickDensity(verso);
const texts = 'multiCardActivationScannedDataModal';

/** Lets the user check the scanned codes before the card is activated. */
export function MultiCardActivationScannedDataModal() {
  const { i18n } = useLocalization();
  const { width } = useWindowDimensions();
  const { margin } = useScreenSpacing();
  const { code, lastDigits, ...params } =
    useRoute<RouteProp<CardActivationStackParams, 'MultiCardActivationScannedDataModal'>>().params;
  const form = useForm({ code, lastDigits });
  const errorSheet = useRef<BottomModalV2Ref>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const activate = useMultiCardActivation(params, () => {
    void track('activationFailedMultiBrandCardByScan');
    errorSheet.current?.present();
  });

  function submit(codes: { code: string; lastDigits: string }) {
    setHasFailed(false);
    return activate({ token: codes.code, lastDigits: codes.lastDigits });
  }

  const fields = [
    { name: 'code', text: 'id', length: 9 },
    { name: 'lastDigits', text: 'lastDigits', length: 4 },
  ] as const;

  return (
    <>
      <FormPage
        testID="tivra-multi-card-scan"
        form={form}
        submitLabel={i18n.t(`${texts}.buttonLabel`)}
        onSubmit={submit}
      >
        <Text variant="bodyM1">{i18n.t(`${texts}.description`)}</Text>
        {fields.map(({ name, text, length }) => (
          <View key={name} gap="spacing100">
            <FormTextField
              control={form.control}
              name={name}
              label={i18n.t(`${texts}.${text}.placeholder`)}
              rules={[required, isCardCode(length)]}
              type="number-pad"
            />
            {hasFailed && (
              <View padding="spacing200" borderRadius="radii100" backgroundColor="yellow100">
                <Text variant="bodyM1" textAlign="center">
                  {i18n.t(`${texts}.${text}.activationError`)}
                </Text>
              </View>
            )}
          </View>
        ))}
        <AutoHeightImage source={picture} width={width - 2 * margin} />
      </FormPage>
      <BottomSheetErrorActivationModal
        ref={errorSheet}
        handleCTACallback={() => {
          setHasFailed(true);
          errorSheet.current?.close();
        }}
      />
    </>
  );
}
