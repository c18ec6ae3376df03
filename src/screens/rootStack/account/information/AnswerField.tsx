import { useController, type Control } from 'react-hook-form';

import { FormDateField, FormTextField, required } from '@/shared/form';

import { CONFIGURABLE_TYPE, type AdditionalDataItem } from './additionalData';
import { AdditionalInformationList } from './AdditionalInformationList';
import { isDecimal, maxAnswerLength, type AnswerValues } from './answerForm';

interface AnswerFieldProps {
  control: Control<AnswerValues>;
  item: AdditionalDataItem;
  isDisabled: boolean;
  /** Keeps the answer without showing it. */
  isHidden: boolean;
}

/** Renders the input for the question's type. */
export function AnswerField({ control, item, isDisabled, isHidden }: AnswerFieldProps) {
  const field = { control, name: 'value' as const, label: item.name ?? '' };
  switch (item.type) {
    case CONFIGURABLE_TYPE.DATE:
      return <FormDateField {...field} rules={[required]} isDisabled={isDisabled} />;
    case CONFIGURABLE_TYPE.NUMERIC:
      return (
        <FormTextField
          {...field}
          rules={[isDecimal, maxAnswerLength(10)]}
          type="decimal-pad"
          returnKeyType="done"
          disabled={isDisabled}
        />
      );
    case CONFIGURABLE_TYPE.TEXT:
      return (
        <FormTextField
          {...field}
          rules={[maxAnswerLength(50)]}
          clean={(text) => text}
          disabled={isDisabled}
        />
      );
    case CONFIGURABLE_TYPE.LIST:
      return (
        <AdditionalInformationList
          control={control}
          label={field.label}
          values={item.listTypeDefinition?.values ?? []}
          isDisabled={isDisabled}
          isHidden={isHidden}
        />
      );
    default:
      return <UnsupportedField control={control} />;
  }
}

/** Question types that this app version doesn't know can only be declined. */
function UnsupportedField({ control }: Pick<AnswerFieldProps, 'control'>) {
  useController({ control, name: 'value', rules: { validate: () => false } });
  return null;
}
