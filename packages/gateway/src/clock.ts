const day = 24 * 60 * 60 * 1000;
/** Brasília's time zone. Brazil has had no summer time since 2019. */
const brasilia = -3 * 60 * 60 * 1000;

export const addDays = (date: Date, days: number) => new Date(date.getTime() + days * day);

/** The calendar day in Brazil, "yyyy-MM-dd". */
export const dayOf = (date: Date) => new Date(date.getTime() + brasilia).toISOString().slice(0, 10);

export const dayFrom = (date: Date, days: number) => dayOf(addDays(date, days));

/** A time on a day in Brazil: `moment(now, -3, '18:32')` is 18:32 three days ago. */
export const moment = (date: Date, days: number, time: string) =>
  new Date(`${dayFrom(date, days)}T${time}:00-03:00`).toISOString();
