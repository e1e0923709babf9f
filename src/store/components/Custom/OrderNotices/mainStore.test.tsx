import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';

import { Modal } from '@/device/modal';
import { storage } from '@/device/storage';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { CoverableScreen, ScreenCover } from '@/framework/screens/ScreenCover';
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
/** Moves the clock on, and waits until the notices that are due have opened. */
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

  test('waits for the courier’s word, and tells no day that the courier doesn’t know', async () => {
    mockSteps.mockResolvedValue(null);
    render(<DeliveredOrderModalNRV orderId="1500-01" statusOrder="Entregado" />);
    await wait();
    expect([screen.queryByText(title), await storage.getItem('1500-01')]).toEqual([null, null]);

    mockSteps.mockResolvedValue({ useOrderStatusesNrv: { code: 400, message: 'Sin datos' } });
    jest.spyOn(console, 'error').mockImplementationOnce(() => {});
    await wait(20_000);
    screen.getByText('#1500-01');
    expect(screen.queryByText('Fecha de entrega')).toBeNull();
  });

  test('tells no hour when the courier hasn’t noted any', async () => {
    courierTells({ name: 'ENTREGA', checked: true, end_date: '--/--/-- - --:--:--' });
    render(<DeliveredOrderModalNRV orderId="1500-01" statusOrder="Entregado" />);
    await wait();
    screen.getByText('#1500-01');
    expect(screen.queryByText('Hora de entrega')).toBeNull();
  });

  const field = (
    <Modal>
      <TextInput />
    </Modal>
  );
  test.each([
    ['something else', field],
    ['a promotion', <ScreenCover key="promotion">{null}</ScreenCover>],
  ])('waits while %s is open, and is news until then', async (_, other) => {
    const order = (isOther: boolean) => (
      <CoverableScreen>
        {isOther && other}
        <DeliveredOrderModalNRV orderId="1500-01" statusOrder="Entregado" />
      </CoverableScreen>
    );
    render(order(true));
    await wait();
    expect([screen.queryByText(title), await storage.getItem('1500-01')]).toEqual([null, null]);
    screen.rerender(order(false));
    await wait(500);
    screen.getByText(title);
    expect(await storage.getItem('1500-01')).toBe('true');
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
