export interface DateWheelProps {
  /** Screen reader label, on web only. */
  label: string;
  value: Date;
  maximumDate?: Date;
  onChange: (date: Date) => void;
}

export interface DateDialog {
  value: Date;
  maximumDate?: Date;
  onChange: (date: Date) => void;
  /** Called when the dialog closes, with or without a new date. */
  onClose?: () => void;
}
