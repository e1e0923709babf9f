import { openApp, type TestedApp } from '../../../tests/content/hooks/openApp';
import { openShop } from '../../../tests/content/hooks/openShop';

import { chosenAddress } from '../address/chosenAddress';
import { deliveryOf } from '../address/deliveryOf';
import { makeDeliveryAddress } from '../address/makeDeliveryAddress';
import { readAddresses } from '../address/readAddresses';
import { selectedAddresses } from '../address/requests/selectedAddresses';
import { home, office } from '../address/testing/addresses';
import { useOrderAddressBackupStore } from '../address/useOrderAddressBackupStore';
import { useCartStore } from '../cart/useCartStore';
import { backUpAddress } from '../checkout/page/backUpAddress';
import { resyncAddress } from '../checkout/page/resyncAddress';
import { customerAddress } from './customerAddress';
import { isMasked } from './isMasked';

test.each([
  ['H*****', true],
  ['C**** 1* # 4****', true],
  ['Ñ****', true],
  ['é*', true],
  ['0****', true],
  ['Rua *** *****nte', true],
  ['Rio ** *******', true],
  ['******000', true],
  ['Calle 10 # 43-12', false],
  ['Calle 45*12-30', false],
  ['Cra 7 # 12*34', false],
  ['Apto 301 * Torre 2', false],
  ['*', false],
  ['**', false],
  ['', false],
  [undefined, false],
])('whether "%s" is masked: %s', (text, expected) => {
  expect(isMasked(text)).toBe(expected);
});

const luz = {
  email: 'luz@example.co',
  password: 'Mango-42',
  firstName: 'Luz',
  lastName: 'Mora',
  document: '52123456',
  homePhone: '3001234567',
};

const shop = openShop();
let app: TestedApp;
beforeEach(async () => {
  app = await openApp(shop.url);
  useCartStore.getState().saveOrderFormId(undefined);
  await shop.control('POST', 'customers', luz);
});

/** How often the cart was sent an address since the last look. */
function timesSent(): number {
  const sent = app.seen.filter(([what]) => String(what).includes('shippingData'));
  app.seen.length = 0;
  return sent.length;
}

describe('a cart that goes to an office, and names a customer who isn’t signed in,', () => {
  let orderFormId: string;
  /** The phone may know another address. */
  async function openCart({ goesHome = true } = {}) {
    if (goesHome) await makeDeliveryAddress(home);
    orderFormId = await app.fillCart('9001');
    useCartStore.getState().saveOrderFormId(orderFormId);
    await selectedAddresses(orderFormId, [{ ...office, geoCoordinates: [-74.21, 4.58] }]);
    const { email } = luz;
    await app.run('useSetClientProfileData', {
      env: { orderFormId },
      clientProfileData: { email },
    });
    await useCartStore.getState().syncingOrderForm();
    timesSent();
  }
  const listed = async () => {
    const reply = await readAddresses(app.hooks);
    return reply.came === 'answer' && reply.answer.addresses.map(({ street }) => street);
  };

  test('gives no phone an address', async () => {
    await openCart({ goesHome: false });
    await customerAddress(app.hooks);
    expect([chosenAddress(), await listed(), timesSent()]).toEqual([undefined, [], 0]);
  });

  test('isn’t taken for one without an address by the home, and hides none that the phone knows', async () => {
    await openCart();
    await customerAddress(app.hooks);
    await backUpAddress(orderFormId);
    const { backupAddress } = useOrderAddressBackupStore.getState();
    expect([backupAddress?.street, await listed(), timesSent()]).toEqual([
      office.street,
      [home.street],
      0,
    ]);
  });

  test('goes where the app says, until the customer has seen the checkout’s page', async () => {
    await openCart();
    await resyncAddress(orderFormId);
    expect(timesSent()).toBe(1);
    useCartStore.setState({ shownCart: orderFormId });
    await resyncAddress(orderFormId);
    expect(timesSent()).toBe(0);
  });
});

test('a masked receiver is named in the cart, but never sent to one', async () => {
  await app.run('useSignInWithEmailAndPasswordAuthentication', luz);
  await app.run('useCustomer');
  await makeDeliveryAddress(home);
  const masked = { receiverName: 'H***** R***', number: '3*********' };
  expect(deliveryOf({ ...home, ...masked })).toMatchObject({
    receiverName: 'Luz Mora',
    number: luz.homePhone,
  });

  timesSent();
  const { orderFormId } = useCartStore.getState();
  await resyncAddress(orderFormId!, { ...home, ...masked });
  expect(timesSent()).toBe(0);
  await resyncAddress(orderFormId!, home);
  expect(timesSent()).toBe(1);
});
