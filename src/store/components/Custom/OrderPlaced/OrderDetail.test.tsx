import { render, screen } from '@testing-library/react-native';

import type { GeoManagerContext } from '@/state/machines/geoManager/definition';
import type { PlacedOrder } from '@/state/orders/types';
import { MasterCardIcon, VisaIcon } from '@/store/components/common/Icons/pictures/payments';

import { OrderDetail, type OrderDetailProps } from './OrderDetail';

jest.useFakeTimers({ now: new Date(2026, 4, 8, 13, 30) });

const parcel = (day: number, from: number) => ({
  shippingEstimateDate: new Date(2026, 4, day, 12).toISOString(),
  deliveryWindow: {
    startDateUtc: `2026-05-09T${from}:00:00+00:00`,
    endDateUtc: `2026-05-09T${from + 2}:30:00+00:00`,
  },
});
type Payment = NonNullable<
  NonNullable<NonNullable<PlacedOrder['paymentData']>['transactions']>[number]['payments']
>[number];
const order = (payment: Payment = {}): PlacedOrder => ({
  orderId: '1050-01',
  items: [],
  totals: [{ id: 'Items', name: 'Productos', value: 1350000 }],
  paymentData: { transactions: [{ payments: [payment] }] },
  deliveryParcels: [
    {
      ...parcel(9, 10),
      address: { street: 'Calle 10', city: 'Medellín', complement: 'Apartamento 301' },
    },
  ],
  value: 1290050,
});
const geoData = (addressType?: string) =>
  ({
    addAddressForm: { street: 'Carrera 7', city: 'Bogotá', addressType },
  }) as GeoManagerContext;

function draw(props: Partial<OrderDetailProps>) {
  const data = props.data ?? [order()];
  const { deliveryParcels } = data[0]!;
  render(
    <OrderDetail
      index={0}
      data={data}
      deliveryParcels={deliveryParcels}
      valueAmount={1290050}
      itemsValue={1350000}
      discountsValue={-100000}
      shippingValue={40050}
      geoData={geoData('residential')}
      {...props}
    />,
  );
}
const shows = (...texts: string[]) =>
  texts.forEach((text) => expect(screen.getByText(text)).toBeOnTheScreen());

describe('in the main store', () => {
  test('each order has its own day, hours and amounts', () => {
    draw({ index: 1, deliveryParcels: [parcel(20, 14)], paymentMethod: 'Cash' });
    shows('Entrega 2', 'Fecha de entrega', 'miércoles, 20 de mayo de 2026');
    shows('Entre 02:00 PM a 04:30 PM', 'Pago Contraentrega Efectivo');
    shows('Dirección de entrega', '$ 12.500', '$400,5', '$12.900,5');
  });

  test.each<[string, Partial<OrderDetailProps>, string[]]>([
    [
      'is picked up',
      { deliveryParcels: [], pickUpParcels: [parcel(9, 10)], geoData: geoData('pickup') },
      ['Fecha de recogida', 'Dirección de recogida', 'Entre 10:00 AM a 12:30 PM'],
    ],
    ['goes to an address of an unknown kind', { geoData: geoData() }, ['Fecha de entrega']],
    ['has no parcels yet', { deliveryParcels: undefined }, ['Procesando ...', 'Carrera 7, Bogotá']],
    ['is free to deliver', { shippingValue: 0 }, ['Gratis']],
    [
      'says where it goes',
      { backupAddress: { street: 'Calle 5', city: 'Cali' } },
      ['Calle 10, Medellín'],
    ],
    [
      'doesn’t say so yet goes where the cart was sent to',
      { deliveryParcels: [parcel(9, 10)], backupAddress: { street: 'Calle 5', city: 'Cali' } },
      ['Calle 5, Cali'],
    ],
    [
      'is picked up though the customer lives elsewhere',
      {
        deliveryParcels: [],
        pickUpParcels: [{ ...parcel(9, 10), address: { street: 'Calle 80', city: 'Chía' } }],
      },
      ['Dirección de recogida', 'Calle 80, Chía'],
    ],
    [
      'is paid with the store card at the door',
      { paymentMethod: 'cardPromissory' },
      ['Pago Contraentrega Tarjeta de Crédito Norvanta'],
    ],
    ['is paid in another way', { paymentMethod: 'PSE' }, ['PSE']],
  ])('an order that %s', (_, props, texts) => {
    draw(props);
    shows(...texts);
  });

  test('each parcel is told of, and what they share once', () => {
    const shop = { street: 'Calle 80', city: 'Chía' };
    const home = { address: { street: 'Calle 10', city: 'Medellín' } };
    draw({
      deliveryParcels: [
        { ...parcel(9, 10), ...home },
        { ...parcel(11, 14), ...home },
      ],
      pickUpParcels: [{ ...parcel(12, 10), address: shop }],
    });
    shows('Fecha de recogida', 'Dirección de entrega', 'Dirección de recogida', 'Calle 80, Chía');
    const days = screen.getAllByText(/ de mayo de 2026$/).map(({ props }) => props.children);
    expect(days.map((day) => day.replace(/ de .*/, ''))).toEqual([
      'sábado, 9',
      'lunes, 11',
      'martes, 12',
    ]);
  });

  test('an old order tells only what it has', () => {
    draw({
      data: [{ orderId: '7-01', items: [], totals: [], value: 1290050 }],
      geoData: undefined,
    });
    shows('Procesando ...', '$12.900,5');
    expect(screen.queryByText(/^Entre |Resumen|Método|Dirección|Gratis/)).toBeNull();
  });
});

describe('in the express store', () => {
  const express = { validateActiveVrumo: true };

  test('an order says whose it is, where it goes and what it costs', () => {
    const creationDate = new Date(2026, 4, 7, 9, 5).toISOString();
    const user = { firstName: 'Ana', email: 'ana@example.co', typeDocument: 'CC', document: '10' };
    draw({
      ...express,
      data: [{ ...order(), creationDate }],
      userOrderData: { user } as OrderDetailProps['userOrderData'],
    });
    shows('Hecho el 7 de mayo 2026 | 9:05 a.m.', 'Ana', 'ana@example.co', 'CC 10');
    shows('Calle 10', 'Medellín', 'Apartamento 301', '15 minutos');
    shows('$13.500', '$-1.000', '$12.900,5', 'Vendido y entregado Norvanta');
  });

  const card = { group: 'creditCard', lastDigits: '4242', paymentSystemName: 'Mastercard' };
  test.each<[Payment, string | undefined, string[], string]>([
    [card, 'Mastercard', ['Tarjeta de crédito | **** 4242'], 'Mastercard'],
    [{ ...card, installments: 3 }, 'Mastercard', ['03 Cuotas'], 'Mastercard'],
    [{ ...card, paymentSystemName: 'Diners', installments: 12 }, 'Diners', ['12 Cuotas'], 'Visa'],
    [{ ...card, lastDigits: null, installments: 0 }, 'Visa', ['Tarjeta de crédito'], 'Mastercard'],
    [{ group: 'PSE', installments: 1 }, 'PSE', ['PSE'], ''],
    [{ group: 'cash', installments: 1 }, 'Cash', ['Efectivo'], ''],
    [{ group: 'debitCard', installments: 1 }, 'Maestro', ['Maestro', '01 Cuotas'], ''],
    [{}, undefined, ['Medio de pago'], ''],
  ])('a payment %j', (payment, paymentMethod, texts, logo) => {
    draw({ ...express, data: [order(payment)], paymentMethod });
    shows(...texts);
    expect(screen.queryAllByText(/Cuotas/)).toHaveLength(texts.join().includes('Cuotas') ? 1 : 0);
    expect(screen.UNSAFE_queryAllByType(MasterCardIcon)).toHaveLength(
      Number(logo === 'Mastercard'),
    );
    expect(screen.UNSAFE_queryAllByType(VisaIcon)).toHaveLength(Number(logo === 'Visa'));
  });
});
