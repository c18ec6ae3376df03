import { format } from 'date-fns/format';
import { useEffect, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';

import { View } from '../../primitives/View';
import { SideModal, type SideModalRef } from '../../sideModal/SideModal';
import { DateInput, type DateInputProps } from '../textInput/DateInput';
import { DateWheel, hasDateDialog, openDateDialog, openingEvent } from './systemDatePicker';

export interface DatePickerProps extends Omit<DateInputProps, 'ref'> {
  selectedDate: Date;
  setSelectedDate: (date: Date) => void;
  /** Label of the button that closes the sheet with the date wheel. */
  iosDatePickerCtaLabel: string;
}

/** Date field that opens the system's date picker instead of the keyboard. */
export function DatePicker({
  selectedDate,
  setSelectedDate,
  iosDatePickerCtaLabel,
  label = '',
  ...rest
}: DatePickerProps) {
  const field = useRef<TextInputInstance>(null);
  const sheet = useRef<SideModalRef>(null);
  const [isSheetShown, setIsSheetShown] = useState(false);

  useEffect(() => {
    if (!isSheetShown) return;
    const timer = setTimeout(() => sheet.current?.present(), 100);
    return () => clearTimeout(timer);
  }, [isSheetShown]);

  function open() {
    if (hasDateDialog) {
      openDateDialog({
        value: selectedDate,
        onChange: setSelectedDate,
        onClose: () => field.current?.blur(),
      });
      return;
    }
    setIsSheetShown(true);
    // Blur the field: pressing it again must trigger `onFocus` to reopen the sheet.
    if (openingEvent === 'onFocus') field.current?.blur();
  }

  return (
    <View width="100%" backgroundColor="mainBackground">
      <DateInput
        ref={field}
        label={label}
        showSoftInputOnFocus={false}
        value={format(selectedDate, 'dd/MM/yyyy')}
        {...{ [openingEvent]: open }}
        onSubmitEditing={open}
        blurOnSubmit={false}
        {...rest}
        variant={isSheetShown ? 'active' : rest.variant}
      />
      {isSheetShown ? (
        <SideModal
          ref={sheet}
          accessibilityLabel={label}
          content={
            <DateWheel
              label={label}
              value={selectedDate}
              maximumDate={new Date()}
              onChange={setSelectedDate}
            />
          }
          primaryLabel={iosDatePickerCtaLabel}
          onPrimaryPress={() => sheet.current?.close()}
          onDismiss={() => setIsSheetShown(false)}
        />
      ) : null}
    </View>
  );
}
