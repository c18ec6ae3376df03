import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { FieldPath, FieldValues } from 'react-hook-form';
import { Keyboard, Pressable, StyleSheet, View, type ViewInstance } from 'react-native';

import { useLocalization } from '@/core/localization';
import { getNow } from '@/core/state';
import { focusElement } from '@/platform/screenFocus';
import { BottomModal, Button, TextField } from '@qirv-uikit';
import { DateWheel, hasDateDialog, openDateDialog } from '@tivra-uikit';

import { FieldMessage } from '../components/FieldMessage';
import { FormContext } from './FormContext';
import { useField, type FieldBinding } from './useField';

export interface FormDateFieldProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
> extends FieldBinding<Values, Name> {
  label: string;
  latest?: Date;
  isDisabled?: boolean;
}

/** A date. Its form value is a calendar day, "2026-04-17", whatever the time zone. */
export function FormDateField<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  label,
  latest,
  isDisabled = false,
}: FormDateFieldProps<Values, Name>) {
  const { i18n } = useLocalization();
  const { value, message, messageId, errorProps, onChange } = useField({ control, name, rules });
  const [wheel, setWheel] = useState<Date>();
  const day = value ? parseISO(value) : undefined;
  const text = day ? format(day, 'dd/MM/yyyy') : '';
  const selectDate = (date: Date) => onChange(format(date, 'yyyy-MM-dd'));

  const button = useRef<ViewInstance>(null);

  function open() {
    Keyboard.dismiss();
    focusElement(button.current);
    const start = day ?? new Date(getNow());
    if (hasDateDialog) openDateDialog({ value: start, maximumDate: latest, onChange: selectDate });
    else setWheel(start);
  }

  const { register } = use(FormContext);
  const focusHandle = useRef<{ focus: () => void }>(null);
  useImperativeHandle(focusHandle, () => ({ focus: () => !isDisabled && open() }));
  const registerField = useEffectEvent(() => register(focusHandle));
  useEffect(() => registerField(), []);

  function confirm() {
    if (wheel) selectDate(wheel);
    setWheel(undefined);
  }

  return (
    <View>
      <View>
        <View aria-hidden>
          <TextField
            animated
            editable={false}
            disabled={isDisabled}
            tabIndex={-1}
            placeholder={label}
            value={text}
            error={message !== undefined}
          />
        </View>
        <Pressable
          ref={button}
          role="button"
          aria-label={`${label} ${text}`.trim()}
          {...errorProps}
          disabled={isDisabled}
          onPress={open}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <FieldMessage id={messageId}>{message}</FieldMessage>
      <BottomModal
        aria-label={label}
        isVisible={wheel !== undefined}
        onRequestClose={() => setWheel(undefined)}
      >
        {wheel && (
          <DateWheel label={label} value={wheel} maximumDate={latest} onChange={setWheel} />
        )}
        <Button
          label={i18n.t('rightOwnersFormScreen.dateCTA')}
          onPress={confirm}
          marginTop="spacing200"
        />
      </BottomModal>
    </View>
  );
}
