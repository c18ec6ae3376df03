import type { ReactNode } from 'react';
import { useFormState, type FieldValues, type UseFormReturn } from 'react-hook-form';

import { Button } from '@qirv-uikit';

import { Page } from '../page';
import { FormArea } from './FormArea';

export interface FormPageProps<Values extends FieldValues> {
  /** From `useForm`. */
  form: UseFormReturn<Values>;
  children: ReactNode;
  submitLabel: string;
  /** Called with valid values only. The button shows a spinner until the promise settles. */
  onSubmit: (values: Values) => Promise<void> | void;
  /** Called instead of `onSubmit`, whatever the fields hold: there is nothing to fill in. */
  onSkip?: () => void;
  /** Disables the button for a reason that isn't the error of a field. */
  isBlocked?: boolean;
  testID?: string;
}

/** A page with a form, whose button is enabled once all fields are valid. */
export function FormPage<Values extends FieldValues>({
  form,
  children,
  submitLabel,
  onSubmit,
  onSkip,
  isBlocked = false,
  testID,
}: FormPageProps<Values>) {
  const { isValid, isSubmitting } = useFormState({ control: form.control });
  const isReady = isValid && !isBlocked;
  const submit = () => void form.handleSubmit((values) => onSubmit(values))();

  return (
    <Page
      testID={testID}
      footer={
        <Button
          testID={testID && `${testID}-submit`}
          label={submitLabel}
          disable={isBlocked || (!isValid && !onSkip)}
          isLoading={isSubmitting}
          onPress={onSkip ?? submit}
        />
      }
    >
      <FormArea isValid={isReady} submit={submit}>
        {children}
      </FormArea>
    </Page>
  );
}
