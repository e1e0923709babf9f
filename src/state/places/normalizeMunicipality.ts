import { capitalizeWords } from '@/framework/utilities/capitalizeWords';

/** A department's or municipality's name as the table writes it: "NORTE DE SANTANDER" is "Norte De Santander". */
export function normalizeMunicipality(name = ''): string {
  const isCapital = ['bogotá, d.c.', 'bogota, d.c.'].includes(name.toLowerCase().trim());
  return isCapital ? 'Bogotá, D.C.' : capitalizeWords(name);
}
