/*
 * Runs the cancel button against a test shop, with real hooks and orders, and checks what the
 * customer is told, what the shop then says of the order and whether the app still counts it as in
 * progress. Before each test a customer signs in and places an order, whose number goes into `id`.
 * Tests then set faults or the courier's progress first, and draw and cancel after that. `told`
 * waits for a message on the screen.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';

import { stateMachines } from '@/framework/machines/stateMachines';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';
import { useWishes } from '@/state/orders/cancellations';
import { notePaidCart } from '@/state/orders/purchases';
import { readOrder } from '@/state/orders/readOrder';
import { searchOrders } from '@/state/orders/searchOrders';
import { placeOrder } from '@/state/orders/testing/placeOrder';

import { openApp, type TestedApp } from '../../../../../tests/content/hooks/openApp';
import { told } from '../../../../../tests/content/hooks/openLists';
import { ana, openShop } from '../../../../../tests/content/hooks/openShop';
import { CancelOrder } from './CancelOrder';

const shop = openShop();
/**
 * Makes the shop fail on requests that match, in the given way, until the faults are deleted.
 */
const fail = (match: string, kind: string) => shop.control('POST', 'faults', { match, kind });
const onCancelled = jest.fn();
let app: TestedApp;
let id: string;

/**
 * Null when the button isn't there, so that its absence can be checked too.
 */
const offered = () => screen.queryByRole('button', { name: 'Cancelar Orden' });
/**
 * `age` is how many seconds ago the order was placed. With the limit of 600 used here, the default
 * of 0 is well in time.
 */
const draw = ({ status = 'handling', age = 0 } = {}) =>
  render(
    <ExtensionProvider data={{ hooks: app.hooks }}>
      <CancelOrder
        order={{ id, status, creationDateUnix: Math.trunc(Date.now() / 1000) - age }}
        contextCancel="useCancelOrder"
        seconds={600}
        sheet={{}}
        onCancelled={onCancelled}
      />
    </ExtensionProvider>,
  );
/**
 * Goes the customer's whole way: the button, the question that names the order, then the consent.
 */
async function cancel() {
  fireEvent.press(offered()!);
  screen.getByText(`Pedido #${id}`);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Aceptar' })));
}
/**
 * Asks the shop anew, so it shows what was really done there and not what the screen believes.
 * Gives false when no answer came.
 */
async function statusNow() {
  const reply = await readOrder(app.hooks, id);
  return reply.came === 'answer' && reply.answer.status;
}
const inProgress = () => stateMachines.getData('cartManager')?.context.ordersStatuses.isInProgress;

beforeEach(async () => {
  // A message from the test before could otherwise pass for one of this test.
  toastHost.hide();
  onCancelled.mockClear();
  app = await openApp(shop.url);
  // Removes the address that the test before has left.
  app.send('geoManager', 'RESET');
  await app.run('useSignInWithEmailAndPasswordAuthentication', ana);
  id = (await placeOrder(shop.control, ana.email, { 9001: 1 })).orderId;
  // Makes the order one that the app waits for, so that tests can see whether cancelling ends
  // that.
  stateMachines.send('cartManager', 'SET_USER_ORDER_IN_PROGRESS', {
    orderId: id,
    value: true,
    isDelayed: false,
    id: 0,
    orderPlaced: true,
  });
});

test('what the platform takes is told, and nobody waits for the order any more', async () => {
  draw();
  await cancel();
  await told(`Pedido Cancelado: #${id}`);
  expect(onCancelled).toHaveBeenCalledTimes(1);
  // Waited for, as the machine may drop the order only after the message is shown.
  await waitFor(() => expect(inProgress()).toEqual([]));
  expect(offered()).toBeNull();
  expect(screen.queryByText('Aceptar')).toBeNull();
  expect(await statusNow()).toBe('canceled');
});

// In the first row the picking has already begun; in the second the orders can't be read
// afterwards, so nothing confirms the cancellation. Either way the order stays in progress.
test.each([
  ['by who has begun to pick it', () => shop.control('PUT', 'courier', { minutesAhead: 15 })],
  ['for all that can be read', () => fail('oms/user/orders', 'drop')],
])('what is only noted, %s, isn’t called cancelled', async (_, prepare) => {
  await prepare();
  draw();
  await cancel();
  await told('Cancelación solicitada');
  expect(inProgress()).toMatchObject([{ orderId: id, value: true, isDelayed: false }]);
});

test.each([
  ['that nobody picks yet', 0, () => `Pedido Cancelado: #${id}`],
  ['that is picked', 15, () => 'Cancelación solicitada'],
])('the wish for an order %s counts as taken too when only its answer got lost', async (...row) => {
  const [, minutesAhead, text] = row;
  await shop.control('PUT', 'courier', { minutesAhead });
  // Here the request reaches the shop and only the reply is lost, unlike with `drop` in the next
  // test. The outcome must then be the same as with a reply.
  await fail('user-cancel-request', 'lose-answer');
  draw();
  await cancel();
  await told(text());
});

test('a wish without an answer isn’t shown, and is told once it turns out to have been taken', async () => {
  await fail('user-cancel-request', 'drop');
  draw();
  await cancel();
  await told('No pudimos confirmar la cancelación. Revisa tu conexión y vuelve a intentarlo.');
  // A wish that may never have arrived isn't kept for display.
  expect(renderHook(useWishes).result.current).toEqual([]);

  await shop.control('DELETE', 'faults');
  // Calls the hook without the component, so the message below can't come from the button. It
  // comes from reading the orders.
  await app.run('useCancelOrder', { env: { orderId: id } });
  await searchOrders(app.hooks);
  await told(`Pedido Cancelado: #${id}`);
  toastHost.hide();
  // Reading the orders again, in either way, must not repeat the message.
  await searchOrders(app.hooks);
  await readOrder(app.hooks, id);
  expect(useToastState.getState().shown).toBeUndefined();
});

test('nobody tells the next customer what came of it', async () => {
  draw();
  fireEvent.press(offered()!);
  await act(async () => {
    // Not awaited yet, so that the customer signs out while the cancellation is under way.
    // Awaiting it afterwards gives a late message the chance to show.
    const cancelled = fireEvent.press(screen.getByRole('button', { name: 'Aceptar' }));
    await app.run('useLogout');
    await cancelled;
  });
  expect(useToastState.getState().shown).toBeUndefined();
});

test.each([
  ['refuse', 'Este pedido ya no se puede cancelar.'],
  ['drop', 'No pudimos confirmar la cancelación. Revisa tu conexión y vuelve a intentarlo.'],
])('%s: the order stands, and can be cancelled once more', async (kind, text) => {
  await fail('user-cancel-request', kind);
  draw();
  await cancel();
  await told(text);
  expect(onCancelled).not.toHaveBeenCalled();
  expect(inProgress()).toHaveLength(1);
  expect(await statusNow()).not.toBe('canceled');

  // The same button is used again without a new drawing: a failure must not leave the component
  // marked as done.
  await shop.control('DELETE', 'faults');
  await cancel();
  await told(`Pedido Cancelado: #${id}`);
});

// A mere request doesn't take the button away, but a cancellation does. The limit itself is
// already too late: at 600 seconds the button is gone.
test.each([
  ['a young order', true, {}],
  ['one whose cancellation was asked for', true, { status: 'cancellation-requested' }],
  ['a cancelled one', false, { status: 'canceled' }],
  ['one of ten minutes', false, { age: 600 }],
])('%s can be cancelled: %s', (_, isOffered, order) => {
  draw(order);
  expect(!!offered()).toBe(isOffered);
});

test('the button goes by itself when the time is over', () => {
  jest.useFakeTimers();
  draw({ age: 540 });
  // At an age of 540 some 60 seconds remain, or up to one less because the purchase time is cut to
  // whole seconds. So the button is still there after 58 and gone after 61.
  act(() => jest.advanceTimersByTime(58_000));
  expect(offered()).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(3000));
  expect(offered()).toBeNull();
  jest.useRealTimers();
});

test('one that was just bought can be cancelled, whatever the phone’s clock says', () => {
  // Notes the purchase by the phone's own clock, under the part of the order number before the
  // dash. That time outweighs the platform's, by which 1200 seconds would be past the limit.
  notePaidCart(id.split('-')[0]!, 'paid');
  draw({ age: 1200 });
  expect(offered()).toBeOnTheScreen();
});
