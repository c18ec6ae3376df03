export type CalendarEntry = {
  title: string;
  start: Date;
  end: Date;
  isAllDay: boolean;
  notes: string;
  url?: string;
  /** Times of the reminders. */
  alarms: readonly Date[];
};

export type Calendar = {
  /** Adds the entry directly; false if the user doesn't allow it. */
  add: (entry: CalendarEntry) => Promise<boolean>;
  /** Opens the entry in the calendar app, where the user may save it; false if not allowed. */
  propose: (entry: CalendarEntry) => Promise<boolean>;
};
