const names = new Map([
  ['moda', 'Moda'],
  ['hogar', 'Hogar'],
  ['Dermo', 'Medicamentos'],
  ['supermercado', 'Supermercado'],
  ['medicamentos', 'Medicamentos'],
  ['electrodomesticos-y-tecnologia', 'Electrodomésticos y Tecnología'],
  ['another', 'This is another case'],
]);

/** What the recommendation service calls a department. */
export const getCategoryName = (department: string): string =>
  names.get(department) ?? 'No matching case found';
