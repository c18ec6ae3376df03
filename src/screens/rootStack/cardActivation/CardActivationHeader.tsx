import { useRoute, type RouteProp } from '@react-navigation/native';

import { useLocalization } from '@/core/localization';
import { formatMoney } from '@/shared/format';
import { DefaultTivraHeader, type StackHeaderProps } from '@/shared/headers';
import { CardShowPinFlow, type RootStackParams } from '@/shared/routes';

interface CardActivationHeaderProps extends StackHeaderProps {
  /** Shows the value of a multi-shop card. */
  hasAmount?: boolean;
}

/** Has a different title if the user only wants to see the PIN. */
export function CardActivationHeader({ hasAmount = false, ...props }: CardActivationHeaderProps) {
  const { i18n } = useLocalization();
  const { params } = useRoute<RouteProp<RootStackParams, 'CardActivation'>>();
  const isPinShown = params.cardShowPinFlow === CardShowPinFlow.Food_Pin_Code;
  const amount = hasAmount ? formatMoney(params.amount) : undefined;
  return (
    <DefaultTivraHeader
      {...props}
      title={isPinShown ? i18n.t('foodCard.showPin') : undefined}
      subTitle={amount && i18n.t('cardActivationModeScreen.subTitle', { amount })}
    />
  );
}
