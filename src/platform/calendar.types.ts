export type CalendarEntry = {
  title: string;
  start: Date;
  end: Date;
  isAllDay: boolean;
  notes: string;
  url?: string;
  /** When the phone reminds of it. */
  alarms: readonly Date[];
};

export type Calendar = {
  /** Writes the entry itself; false when the user does not allow it. */
  add: (entry: CalendarEntry) => Promise<boolean>;
  /** Offers the entry to the user, who saves it or not; false when that is not allowed. */
  propose: (entry: CalendarEntry) => Promise<boolean>;
};
