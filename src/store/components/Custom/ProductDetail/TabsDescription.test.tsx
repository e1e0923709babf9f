import { fireEvent, render, screen } from '@testing-library/react-native';

import type { CatalogProduct } from '@/state/catalog/types';
import { productWith } from '@/state/product/productFixtures';

import { TabsDescription } from './TabsDescription';

type Drawn = ReturnType<typeof screen.toJSON> | string;

/** The texts on the screen, without those of the other tab. */
const shown = (drawn: Drawn | Drawn[] = screen.toJSON()): string[] => {
  if (Array.isArray(drawn)) return drawn.flatMap((each) => shown(each));
  if (typeof drawn === 'string') return [drawn];
  return drawn?.props.style?.display === 'none' ? [] : shown(drawn?.children ?? []);
};

const show = (facts: Partial<CatalogProduct>) =>
  render(<TabsDescription product={productWith([], {}, facts)} styles={{}} />);

const property = (name: string, ...values: string[]) => ({ name, originalName: name, values });

test.each([
  ['<p>arroz <b>Blanco</b></p>', undefined, ['Arroz ', 'Blanco']],
  ['<p>&nbsp;</p><script>x</script>', [], ['No hay descripción para este producto']],
  [undefined, [], ['No hay descripción para este producto']],
])('%j is told of a product', (description, properties, texts) => {
  show({ description, properties });
  expect(shown()).toEqual(['Descripción', 'Especificaciones', ...texts]);
  fireEvent.press(screen.getByRole('tab', { name: 'Especificaciones' }));
  expect(shown().slice(2)).toEqual(['No hay especificaciones para este producto']);
});

test('its data are what customers can use, each value for itself', () => {
  const properties = [
    property('Marca', 'Granavera'),
    property('ean', '7701234567897'),
    property('Peso_neto', '500'),
    property('Ficha html', '<b>x</b>'),
    property('Color', 'Rojo', 'Azul'),
  ];
  show({ properties });
  fireEvent.press(screen.getByRole('tab', { name: 'Especificaciones' }));
  expect(shown().slice(2)).toEqual(['Marca', 'Granavera', 'Color', 'Rojo', 'Azul']);
  expect(screen.getByRole('tab', { selected: true, name: 'Especificaciones' })).toBeTruthy();
});
