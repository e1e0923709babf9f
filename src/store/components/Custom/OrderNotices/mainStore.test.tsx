import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { storage } from '@/device/storage';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { shippedContent } from '@/state/machines/cmsManager/content/shippedContent';

import { DelayedOrderModalNRV } from './DelayedOrderModalNRV';
import { DeliveredOrderModalNRV } from './DeliveredOrderModalNRV';

const mockSteps = jest.fn();
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: { useOrderStatusesNrv: mockSteps } }),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const arrival = new Date(2025, 2, 3, 15, 5).toISOString();
const courierTells = (step: object) =>
  mockSteps.mockResolvedValue({ useOrderStatusesNrv: { code: 200, result: [step] } });

jest.useFakeTimers();
/** What is due by then has opened. */
async function wait(ms = 0) {
  await act(() => jest.advanceTimersByTimeAsync(ms));
  await act(() => jest.advanceTimersByTimeAsync(400));
}

beforeEach(async () => {
  jest.setSystemTime(new Date('2025-03-03T22:00:00Z'));
  await storage.removeItem('1500-01');
  useCmsConfigStore.getState().setContext(shippedContent);
  courierTells({ name: 'ENTREGA', checked: true, end_date: arrival });
});

describe('that an order has come', () => {
  const title = '¡La orden fue entregada!';

  test.each(['Entregado', 'ENTREGA'])('is told once on a phone, as “%s”', async (statusOrder) => {
    const order = <DeliveredOrderModalNRV orderId="1500-01" statusOrder={statusOrder} />;
    render(order);
    await wait();
    for (const text of [title, '#1500-01', '03:05 P.M.', '03/03/2025']) screen.getByText(text);
    expect(await storage.getItem('1500-01')).toBe('true');
    fireEvent.press(screen.getByText('Continuar'));
    await wait(60_000);
    expect(screen.queryByText(title)).toBeNull();

    screen.unmount();
    render(order);
    await wait(60_000);
    expect(screen.queryByText(title)).toBeNull();
  });

  test('is told with the present hour when the courier doesn’t know another', async () => {
    mockSteps.mockResolvedValue({ useOrderStatusesNrv: { code: 400, message: 'Sin datos' } });
    jest.spyOn(console, 'error').mockImplementationOnce(() => {});
    jest.setSystemTime(new Date(2025, 3, 4, 0, 30));
    render(<DeliveredOrderModalNRV orderId="1500-01" statusOrder="Entregado" />);
    await wait();
    for (const text of ['00:30 A.M.', '04/04/2025']) screen.getByText(text);
  });

  test('waits until it has', async () => {
    courierTells({ name: 'ENTREGA', checked: false, end_date: '--/--/-- - --:--:--' });
    render(<DeliveredOrderModalNRV orderId="1500-01" statusOrder="ENTREGA" />);
    await wait();
    expect(screen.queryByText(title)).toBeNull();
    courierTells({ name: 'ENTREGA', checked: true, end_date: arrival });
    await wait(20_000);
    screen.getByText(title);
  });

  test('isn’t told of one on its way, nor when the content team doesn’t want it', async () => {
    render(<DeliveredOrderModalNRV orderId="1500-01" statusOrder="En camino" />);
    const { orderStateCopyNorvanta: texts } = shippedContent;
    useCmsConfigStore.getState().setContext({
      ...shippedContent,
      orderStateCopyNorvanta: { ...texts, showModalDelivered: false },
    });
    screen.rerender(<DeliveredOrderModalNRV orderId="1500-01" statusOrder="Entregado" />);
    await wait(20_000);
    expect(screen.queryByText(title)).toBeNull();
  });
});

describe('that an order is late', () => {
  const title = 'Tu orden se ha retrasado';
  // It is 17:00 in Colombia.
  const past = { endDateUtc: '2025-03-03T16:59:00+00:00' };

  test.each([
    [{ statusOrder: 'DESPACHO', deliveryWindow: past }, true],
    [{ statusOrder: 'DESPACHO', deliveryWindow: { endDateUtc: '2025-03-03T16:59:00.000Z' } }, true],
    [{ statusOrder: 'DESPACHO', deliveryWindow: { endDateUtc: '2025-03-03T17:01:00Z' } }, false],
    [{ statusOrder: 'DESPACHO', deliveryWindow: null }, false],
    [{ statusOrder: 'DESPACHO', deliveryWindow: past, isCanceled: true }, false],
    [{ statusOrder: 'ENTREGA', deliveryWindow: past }, false],
    [{ deliveryWindow: past }, false],
  ])('with %j is told: %s', async (order, isTold) => {
    render(<DelayedOrderModalNRV {...order} />);
    await wait();
    expect(screen.queryByText(title) !== null).toBe(isTold);
  });

  test('is told again at its next step, and not with each answer', async () => {
    render(<DelayedOrderModalNRV statusOrder="ALISTAMIENTO" deliveryWindow={past} />);
    await wait();
    fireEvent.press(screen.getByText(title));
    screen.rerender(
      <DelayedOrderModalNRV statusOrder="ALISTAMIENTO" deliveryWindow={{ ...past }} />,
    );
    await wait();
    expect(screen.queryByText(title)).toBeNull();
    screen.rerender(<DelayedOrderModalNRV statusOrder="DESPACHO" deliveryWindow={past} />);
    await wait();
    screen.getByText(title);
  });
});
