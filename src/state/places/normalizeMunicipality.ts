/** A department's or municipality's name as the table writes it: "NORTE DE SANTANDER" is "Norte De Santander". */
export function normalizeMunicipality(name = ''): string {
  const lower = name.toLowerCase();
  if (['bogotá, d.c.', 'bogota, d.c.'].includes(lower.trim())) return 'Bogotá, D.C.';
  return lower
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
}
