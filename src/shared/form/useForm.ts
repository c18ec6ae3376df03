import {
  useForm as useHookForm,
  type DefaultValues,
  type FieldValues,
  type UseFormReturn,
} from 'react-hook-form';

/**
 * The values of a form, which its fields judge as they change. A form whose first values must be
 * loaded is drawn once they are there.
 */
export const useForm = <Values extends FieldValues>(
  firstValues: DefaultValues<Values>,
): UseFormReturn<Values> =>
  useHookForm<Values>({ defaultValues: firstValues, mode: 'onChange', shouldUnregister: true });
