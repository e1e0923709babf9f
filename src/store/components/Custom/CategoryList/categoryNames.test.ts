import {
  normalizeCategoryName,
  normalizeDepartmentName,
  normalizeSubCategoryName,
} from './categoryNames';

test.each([
  [normalizeDepartmentName, 'dermo', 'Medicamentos'],
  [normalizeDepartmentName, 'Supermercado', 'Supermercado'],
  [normalizeDepartmentName, 'despensa', 'despensa'],
  [normalizeDepartmentName, 'constructor', 'constructor'],
  [normalizeCategoryName, 'pollo carne y pescado', 'Pollo, Carne y Pescado'],
  [normalizeCategoryName, 'pollo-carne-y-pescado', 'Pollo, Carne y Pescado'],
  [normalizeCategoryName, 'frutas y verduras', 'frutas y verduras'],
  [normalizeCategoryName, '', 'Not Available'],
  [normalizeSubCategoryName, 'te-frio', 'Té Frío'],
  [normalizeSubCategoryName, undefined, 'Not Available'],
])('%p names "%s" "%s"', (normalize, slug, name) => expect(normalize(slug)).toBe(name));
