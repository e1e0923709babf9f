import type { Page } from 'playwright-core';

import {
  button,
  confirm,
  enterAddress,
  fillCart,
  home,
  onCard,
  openHome,
  orderForm,
  press,
  see,
  type Shop,
  stored,
} from './shopper';

/** A customer who has said all that a purchase needs. */
export const ana = {
  email: 'ana@example.co',
  password: 'Mango-42',
  firstName: 'Ana',
  lastName: 'Ruiz',
  document: '52123456',
  documentType: 'CC',
  addresses: [
    { addressName: 'Casa', street: home.street, city: home.city, state: home.department },
  ],
};

/** Opens the home for a guest, who says where they live. */
export async function openWithAddress(shop: Shop): Promise<Page> {
  const page = await openHome(shop);
  await onCard(page, 'add', 'Arroz').click();
  await enterAddress(page);
  await confirm(page);
  return page;
}

export const cartId = async (page: Page) => (await stored(page, 'cart-storage')).state.orderFormId;

/** Puts a bottle of water into the express store's cart, and opens that. */
export async function fillExpressCart(page: Page, shop: Pick<Shop, 'url'>) {
  await page.goto(`${shop.url()}/vrumo/plp-search/?term=agua`);
  await onCard(page, 'add', 'Agua').click();
  await press(page, 'Carrito, 1 unidad');
  await button(page, 'Ir a pagar').waitFor();
  return cartId(page);
}

/** The web store's checkout. */
export const checkout = (page: Page) => page.frameLocator('iframe[title="Pago"]');

export async function payInCash(page: Page) {
  await checkout(page).getByLabel('Efectivo, cuando recibas').check();
  await checkout(page)
    .getByRole('button', { name: /^Pagar/ })
    .click();
  await page.waitForURL('**/order-placed/*');
  // In the same moment the app takes back what the checkout has written into the browser's history. That would end the
  // load of another page, so none is opened before this one answers.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve)));
}

export async function sayEmail(page: Page, email = 'rosa@example.co') {
  await page.getByRole('textbox', { name: 'Correo eléctronico' }).fill(email);
  await press(page, 'Continuar');
}

export async function confirmAge(page: Page) {
  await press(page, /Tipo de documento/);
  await page.getByRole('radio', { name: 'Cédula de ciudadanía' }).click();
  await page.getByRole('textbox', { name: /Número de identificación/ }).fill('52123456');
  await page.getByLabel('Fecha de nacimiento').fill('1990-05-12');
  await page.getByRole('checkbox', { name: /Acepto la política/ }).click();
  await press(page, 'Confirmar');
}

/** A sack of rice, a washing machine, a bottle of rum and a laptop. */
const goods = ['192785732', '957684832', '870483500', '346603383'];

/** What a guest with an address sees from a full cart to its order, and how each leads to the next. */
export const stepsToOrder: Record<string, (page: Page) => Promise<void>> = {
  async cart(page) {
    const { origin } = new URL(page.url());
    await fillCart({ url: () => origin }, (await orderForm(page)).orderFormId, ...goods);
    await page.goto(`${origin}/cart/customer`);
    await see(page, 'Llevas productos para mayores de 18 años');
  },
  async age(page) {
    await press(page, 'Ir a pagar');
    await see(page, 'Confirma tu edad');
  },
  async email(page) {
    await confirmAge(page);
    await press(page, 'Ir a pagar');
    await see(page, /^Ingresa tu correo/);
  },
  async offer(page) {
    await sayEmail(page);
    await button(page, 'Continuar al pago').waitFor();
  },
  async checkout(page) {
    await press(page, 'Continuar al pago');
    await checkout(page).getByText('rosa@example.co').waitFor();
  },
  order: payInCash,
};
