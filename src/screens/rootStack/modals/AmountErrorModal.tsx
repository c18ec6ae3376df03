import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';

import { useLocalization } from '@/core/localization';
import type { RootStackParams } from '@/shared/routes';
import { Button } from '@qirv-uikit';

import { ModalPage } from './SimpleModalComponent';

/** Shown if the chosen amount isn't available. Offers the nearest ones. */
export function AmountErrorModal() {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const { params } = useRoute<RouteProp<RootStackParams, 'AmountErrorModal'>>();
  const { inferiorAmount, superiorAmount } = params;

  const getText = () => {
    if (inferiorAmount && superiorAmount) {
      return i18n.t('amountErrorModal.bothAmountAvailable', {
        lowAmount: inferiorAmount,
        highAmount: superiorAmount,
      });
    }
    return inferiorAmount
      ? i18n.t('amountErrorModal.inferiorAmountAvailable', { amount: inferiorAmount })
      : i18n.t('amountErrorModal.superiorAmountAvailable', { amount: superiorAmount ?? '' });
  };

  const closeAfter = (apply?: () => void) => () => {
    apply?.();
    navigation.goBack();
  };

  return (
    <ModalPage texts={[getText()]}>
      {inferiorAmount && (
        <Button
          label={`${i18n.t('amountErrorModal.inferiorAmountButton')} ${inferiorAmount}`}
          testID="tivra-component-simple-modal-primary-cta"
          onPress={closeAfter(params.setInferiorAmountCallback)}
        />
      )}
      {superiorAmount && (
        <Button
          label={`${i18n.t('amountErrorModal.superiorAmountButton')} ${superiorAmount}`}
          testID={
            inferiorAmount
              ? 'tivra-component-simple-modal-secondary-cta'
              : 'tivra-component-simple-modal-primary-cta'
          }
          onPress={closeAfter(params.setSuperiorAmountCallback)}
        />
      )}
      {!(inferiorAmount && superiorAmount) && (
        <Button
          type="tertiary"
          label={i18n.t('amountErrorModal.cancel')}
          testID="tivra-component-simple-modal-secondary-cta"
          onPress={closeAfter()}
        />
      )}
    </ModalPage>
  );
}
