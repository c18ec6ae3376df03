import { use, useState } from 'react';

import { useLocalization } from '@/core/localization';
import { useBeneficiaryId, type MealCard } from '@/data/mealCard';
import { useSend } from '@/shared/form';
import {
  BottomSnackbarContext,
  contactlessIcon,
  Icon,
  SwitchV2,
  Text,
  useScreenSpacing,
  View,
} from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { switchContactless } from './updateCard';

/** Switches optimistically, then shows the card's state from the gateway. */
export function ContactlessSwitch({ card }: { card: MealCard }) {
  const { i18n } = useLocalization();
  const { spacing } = useTheme();
  const { isLarge } = useScreenSpacing();
  const { isSnackbarShown } = use(BottomSnackbarContext);
  const beneficiaryId = useBeneficiaryId();
  const { send, isSending } = useSend(switchContactless, {
    failure: i18n.t('foodCard.snackbarMessageError'),
    onDone: () => undefined,
  });
  const isOn = card.contactlessPayment === true;
  const [optimisticValue, setOptimisticValue] = useState(isOn);
  const label = i18n.t('foodCard.contactlessPayment');

  return (
    <View flexDirection="row" alignItems="center" gap="spacing200" marginBottom="spacing200">
      {isLarge && <Icon svg={contactlessIcon} size={24} />}
      <Text flex={1} variant="bodyM1">
        {label}
      </Text>
      <SwitchV2
        aria-label={label}
        checked={isSending ? optimisticValue : isOn}
        switchHeight={30}
        switchWidth={spacing.spacing750}
        handlePress={() => {
          if (isSnackbarShown || isSending) return;
          setOptimisticValue(!isOn);
          void send({ beneficiaryId, card });
        }}
      />
    </View>
  );
}
