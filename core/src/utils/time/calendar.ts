/** Months count from 0, and 12 is the January after. */
export const getCorrectDate = (year: number, month: number): [year: number, month: number] =>
  month === 12 ? [year + 1, 0] : [year, month];

/** The weekday on which a month begins: Monday 0 to Sunday 6. */
export const getFirstDayOfMonth = (year: number, month: number) =>
  (new Date(...getCorrectDate(year, month), 1).getDay() + 6) % 7;
