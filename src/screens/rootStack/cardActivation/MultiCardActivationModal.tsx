import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { pickDensity } from '@/assets';
import verso from '@/assets/images/multi-card-verso.png';
import { useLocalization } from '@/core/localization';
import { Text, View } from '@qirv-uikit';

import { MultiCardCodeForm } from './MultiCardCodeForm';
import type { CardActivationStackParams } from './params';

const picture = pickDensity(verso);

/** Asks for the first of the two codes that activate a multi-shop card. */
export function MultiCardActivationModal() {
  const { i18n } = useLocalization();
  const navigation =
    useNavigation<
      NativeStackNavigationProp<CardActivationStackParams, 'MultiCardActivationModal'>
    >();
  const { params } = useRoute<RouteProp<CardActivationStackParams, 'MultiCardActivationModal'>>();

  function goToNextStep(code: string) {
    navigation.setParams({ hasFailed: false });
    navigation.navigate('MultiCardLastDigitsModal', { ...params, code });
  }

  return (
    <MultiCardCodeForm step="firstStep" length={9} picture={picture} onSubmit={goToNextStep}>
      {params.hasFailed && (
        <View padding="spacing200" borderRadius="radii100" backgroundColor="yellow100">
          <Text role="alert" variant="bodyM1" textAlign="center">
            {i18n.t('purchaseMultiCardActivation.firstStep.activationError')}
          </Text>
        </View>
      )}
    </MultiCardCodeForm>
  );
}
