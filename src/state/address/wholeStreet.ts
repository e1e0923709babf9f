import type { ProfileAddress } from './types';

/** Whether this is a house's number, such as "45-12". The app has a telephone in the same field. */
export const isHouseNumber = (number?: string): boolean =>
  /^\D*\d{1,3}\D*-\D*\d{1,3}\D*$/.test(number ?? '');

/** The street of an address with the number of its house, which the web store may keep apart. */
export const wholeStreet = ({ street, number }: ProfileAddress): string | undefined =>
  // With a dash the street has the number already.
  street && !street.includes('-') && isHouseNumber(number) ? `${street} ${number}` : street;
