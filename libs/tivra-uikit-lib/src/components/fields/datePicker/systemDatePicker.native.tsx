import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform } from 'react-native';

import { useTheme } from '../../../theme';
import type { DateDialog, DateWheelProps } from './systemDatePicker.types';

/** Whether the platform has a date dialog. If not, render a `DateWheel`. */
export const hasDateDialog = Platform.OS === 'android';

export function openDateDialog({ value, maximumDate, onChange, onClose }: DateDialog) {
  DateTimePickerAndroid.open({
    value,
    mode: 'date',
    display: 'spinner',
    // With a maximum but no minimum date, Android changes any date before 1970 to 1 January 1970.
    minimumDate: new Date(1900, 0, 1),
    maximumDate,
    onValueChange: (_, date) => {
      onChange(date);
      onClose?.();
    },
    onDismiss: onClose,
  });
}

/** The field's event that opens the picker. On native, pressing the field focuses it. */
export const openingEvent: 'onClick' | 'onFocus' = 'onFocus';

export function DateWheel({ value, maximumDate, onChange }: DateWheelProps) {
  const { colors } = useTheme();
  return (
    <DateTimePicker
      value={value}
      mode="date"
      display="spinner"
      themeVariant="light"
      textColor={colors.grey800}
      maximumDate={maximumDate}
      onValueChange={(_, date) => onChange(date)}
    />
  );
}
