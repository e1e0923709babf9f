import { dataCountry } from './dataCountry';
import { departments } from './departments';

test('every municipality has a code of its department', () => {
  const codes = Object.values(dataCountry).map((municipalities) => Object.values(municipalities));

  expect(departments).toHaveLength(33);
  expect(departments.slice(0, 3)).toEqual(['Bogotá, D.C.', 'Amazonas', 'Antioquia']);
  expect(codes.flat()).toHaveLength(1123);
  expect(codes.flat().filter((code) => !/^\d{5}$/.test(code))).toEqual([]);
  expect(codes.filter((own) => new Set(own.map((code) => code.slice(0, 2))).size > 1)).toEqual([]);
  // El Paso and La Loma share a code.
  expect(new Set(codes.flat()).size).toBe(1122);
});

test.each([
  ['Bogotá, D.C.', 'Bogotá, D.C.', '11001'],
  ['Antioquia', 'Medellín', '05001'],
  ['Antioquia', 'Armenia', '05059'],
  ['Quindio', 'Armenia', '63001'],
  ['Atlántico', 'Barranquilla', '08001'],
  ['Norte De Santander', 'Cúcuta', '54001'],
  ['Valle Del Cauca', 'Cali', '76001'],
  ['Cesar', 'El Paso', '20250'],
  ['Cesar', 'La Loma', '20250'],
  ['Cundinamarca', 'Agua De Dios', '25001'],
  ['San Andrés, Providencia Y Santa Catalina', 'San Andrés', '88001'],
  ['Santander', 'San Andrés', '68669'],
  ['Amazonas', 'Mirití - Paraná', '91460'],
])('%s, %s: %s', (department, municipality, code) => {
  expect(dataCountry[department]?.[municipality]).toBe(code);
});
