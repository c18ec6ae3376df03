import {
  useForm as useHookForm,
  type DefaultValues,
  type FieldValues,
  type UseFormReturn,
} from 'react-hook-form';

/**
 * A form that validates its fields on every change. If the initial values have to be loaded, render
 * the form only once they are there.
 */
export const useForm = <Values extends FieldValues>(
  defaultValues: DefaultValues<Values>,
): UseFormReturn<Values> =>
  useHookForm<Values>({ defaultValues, mode: 'onChange', shouldUnregister: true });
