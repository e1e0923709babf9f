import { getFormattedLocalDate } from './getFormattedLocalDate';

/** The day that the device's calendar shows, such as "1990-05-12". */
export const localDay = (date: Date): string => getFormattedLocalDate(date).slice(0, 10);
