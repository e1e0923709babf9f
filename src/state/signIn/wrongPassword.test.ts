import { wrongPassword } from './wrongPassword';

test.each<[string, string | undefined]>([
  ['', 'La contraseña no puede estar vacía.'],
  ['Mango-4', 'Debe tener al menos 8 caracteres.'],
  ['mango-42', 'Debe contener al menos una letra mayúscula.'],
  ['ñandú-Ñ4', 'Debe contener al menos una letra mayúscula.'],
  ['Mango-mango', 'Debe contener al menos un número.'],
  ['Mango-42', undefined],
])('%j', (password, message) => expect(wrongPassword(password)).toBe(message));
