export type CalendarEvent = {
  title: string;
  /** Both dates are instants in ISO 8601. */
  startDate: string;
  endDate: string;
  location: string;
  notes: string;
};

export type Calendar = {
  /** Opens the system's event dialog. Resolves when that closes, with the event saved or not. */
  createEvent(event: CalendarEvent): Promise<void>;
};
