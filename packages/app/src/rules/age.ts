import { differenceInYears } from 'date-fns/differenceInYears';

/** No living person is older. */
export const oldestAge = 105;

export const ageAt = (birthDate: Date) => differenceInYears(new Date(), birthDate);
