import { useRoute, type RouteProp } from '@react-navigation/native';

import { useLocalization } from '@/core/localization';
import { DefaultTivraHeader, type StackHeaderProps } from '@/shared/headers';
import { CardShowPinFlow, type RootStackParams } from '@/shared/routes';

/** Has another title for whoever only wants to see the PIN. */
export function CardActivationHeader(props: StackHeaderProps) {
  const { i18n } = useLocalization();
  const { params } = useRoute<RouteProp<RootStackParams, 'CardActivation'>>();
  const isPinShown = params.cardShowPinFlow === CardShowPinFlow.Food_Pin_Code;
  return (
    <DefaultTivraHeader {...props} title={isPinShown ? i18n.t('foodCard.showPin') : undefined} />
  );
}
