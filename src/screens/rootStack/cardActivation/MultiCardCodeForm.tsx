import type { ComponentProps, ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { useLocalization } from '@/core/localization';
import { AutoHeightImage } from '@/shared/components';
import { FormPage, FormTextField, required, useForm } from '@/shared/form';
import { Text, useScreenSpacing } from '@qirv-uikit';

import { isCardCode } from './isCardCode';

interface MultiCardCodeFormProps {
  step: 'firstStep' | 'secondStep';
  /** How many digits the code has. */
  length: number;
  /** Shows where to find the code on the card. */
  picture: ComponentProps<typeof AutoHeightImage>['source'];
  /** Under the field. */
  children?: ReactNode;
  onSubmit: (code: string) => Promise<void> | void;
}

/** Asks for one of the codes on the back of a multi-shop card. */
export function MultiCardCodeForm({
  step,
  length,
  picture,
  children,
  onSubmit,
}: MultiCardCodeFormProps) {
  const { i18n } = useLocalization();
  const { width } = useWindowDimensions();
  const { margin } = useScreenSpacing();
  const form = useForm({ code: '' });
  return (
    <FormPage
      form={form}
      submitLabel={i18n.t('purchaseMultiCardActivation.labelCTA')}
      onSubmit={({ code }) => onSubmit(code)}
    >
      <Text variant="bodyM1">{i18n.t(`purchaseMultiCardActivation.${step}.description`)}</Text>
      <FormTextField
        control={form.control}
        name="code"
        label={i18n.t(`purchaseMultiCardActivation.${step}.placeholder`)}
        rules={[required, isCardCode(length)]}
        type="number-pad"
        returnKeyType="done"
      />
      {children}
      <AutoHeightImage source={picture} width={width - 2 * margin} />
    </FormPage>
  );
}
