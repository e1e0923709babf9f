import { normalizePromotions } from './normalizePromotions';

const raw = { id: 1, titulo: 'Café', descripcion: '2 por 1', fecha_fin: '2025-03-31 23:59:59' };

test('the service’s codes and dates become texts, and one without an end keeps no other away', () => {
  const list = ['1', '2', '3'].map((tipo_canal) => ({ ...raw, tipo_canal }));
  const endless = { ...raw, tipo_canal: '1', fecha_fin: undefined };
  expect(
    normalizePromotions([...list, endless])?.map(({ tipo_canal, fecha_fin }) => [
      tipo_canal,
      fecha_fin,
    ]),
  ).toEqual([
    ['App y Web', '2025/03/31'],
    ['Tienda física', '2025/03/31'],
    ['App y Web  |  Tienda física', '2025/03/31'],
    ['App y Web', ''],
  ]);
  expect(normalizePromotions()).toEqual([]);
});
