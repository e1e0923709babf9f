import getOrderStatusInfoVuntal, { changeColorStatus } from './statusLabels';

const unset = '--/--/-- - --:--:--';
const begun = '2026-05-12T10:05:00Z';

test.each([
  ['ALISTAMIENTO', unset, undefined, 0, 'Confirmado', '#2C91E5'],
  ['ALISTAMIENTO', null, undefined, 0, 'Confirmado', '#2C91E5'],
  ['ALISTAMIENTO', begun, undefined, 1, 'En alistamiento', '#FFB01C'],
  ['Llegada a punto', unset, undefined, 2, 'En camino', '#2C91E5'],
  ['ENTREGA', begun, 3, 3, 'Entregado', '#6EB717'],
  ['ENTREGA', begun, '6', 0, 'Cancelado', '#b16262'],
  ['En proceso', begun, undefined, 0, 'Confirmado', ''],
  [undefined, undefined, undefined, 0, 'Confirmado', ''],
])(
  'the step %s, begun at %s, of an order in the state %s',
  (name, start, statusId, orderStatusStep, orderStatus, colorStatus) => {
    expect(getOrderStatusInfoVuntal(name, start, statusId)).toEqual({
      orderStatusStep,
      orderStatus,
      colorStatus,
    });
  },
);

test.each([
  ['Cancelado', '#ED1D24'],
  ['Cancelación solicitada', '#ED1D24'],
  ['En alistamiento', '#FFB01C'],
  ['En camino', '#2C91E5'],
  ['Entregado', '#6EB717'],
  ['Facturado', '#005CA9'],
  ['Quién sabe', '#005CA9'],
])('“%s” is %s', (label, colour) => {
  expect(changeColorStatus(label)).toBe(colour);
});
