import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

import { useTheme } from '../../../theme';
import { useFontScale } from '../../../utils/largerText';
import type { DateDialog, DateWheelProps } from './systemDatePicker.types';

/** On web, the sheet shows the browser's date input, where iOS has a wheel. */
export const hasDateDialog = false;

export function openDateDialog(_dialog: DateDialog) {
  throw new Error('Browsers have no date dialog: render a DateWheel.');
}

/**
 * The field's event that opens the picker. Not `onFocus`: moving through the form with the Tab key
 * must not open it.
 */
export const openingEvent: 'onClick' | 'onFocus' = 'onClick';

const toIsoDate = (date: Date) => format(date, 'yyyy-MM-dd');

export function DateWheel({ label, value, maximumDate, onChange }: DateWheelProps) {
  const { borderRadii, colors, fontFamily, fontSize, spacing } = useTheme();
  const fontScale = useFontScale();
  return (
    <input
      type="date"
      aria-label={label}
      value={toIsoDate(value)}
      max={maximumDate && toIsoDate(maximumDate)}
      onChange={(event) => {
        const date = parseISO(event.target.value);
        if (isValid(date)) onChange(date);
      }}
      style={{
        width: '100%',
        minHeight: 48,
        boxSizing: 'border-box',
        paddingInline: spacing['200'],
        border: `1px solid ${colors.inputOutlineDefault}`,
        borderRadius: borderRadii.inputDefault,
        color: colors.grey800,
        fontFamily: `${fontFamily.inter}-Regular`,
        fontSize: fontSize['1000'] * fontScale,
      }}
    />
  );
}
