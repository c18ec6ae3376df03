export interface DateWheelProps {
  /** What a browser's screen readers call it. */
  label: string;
  value: Date;
  maximumDate?: Date;
  onChange: (date: Date) => void;
}

export interface DateDialog {
  value: Date;
  maximumDate?: Date;
  onChange: (date: Date) => void;
  /** Closed, with a date or without. */
  onClose?: () => void;
}
