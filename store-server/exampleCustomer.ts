import { buildCatalog } from './catalog/buildCatalog';

const { products } = buildCatalog(1);
/** What a family buys every week. */
const groceries = ['Café', 'Leche', 'Arroz', 'Banano', 'Queso', 'Aceite'].flatMap(
  (start) => products.find(({ name }) => name.startsWith(start))?.skus[0]?.id ?? [],
);

/** Somebody to look around as: a member with a list of favourites, and with orders in each state. */
export const exampleCustomer = {
  email: 'ana@example.co',
  password: 'Mango-42',
  firstName: 'Ana María',
  lastName: 'Ruiz',
  documentType: 'CC',
  document: '1020456789',
  homePhone: '3001112233',
  birthDate: '1990-05-12',
  billingStreet: 'Calle 10 # 43-12',
  billingCity: '05001',
  addresses: [
    { addressName: 'Casa', street: 'Calle 10 # 43-12', city: 'Medellín', state: 'Antioquia' },
  ],
  isMember: true,
  lists: { 'Mercado semanal': groceries },
  orders: 14,
};
