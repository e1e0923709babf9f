import municipalities from './municipalities.json';

/**
 * Colombia's municipalities by department, with their DIVIPOLA codes, which serve as postal codes. They
 * stand in the order that pickers show. A name may occur in several departments.
 */
export const dataCountry: Readonly<Record<string, Readonly<Record<string, string>>>> =
  municipalities;
