import { dataCountry } from './dataCountry';

export const departments: readonly string[] = Object.keys(dataCountry);
