import { nothingLeft, type Purchase } from '../cart/describeLeftOut';
import { describePurchase } from './describePurchase';

const groceries = ['Arroz', 'Café', 'Panela', 'Un nombre que no cabe en ninguna parte'].map(
  (name) => ({ name }),
);

test.each<[Partial<Purchase>, Partial<Purchase['left']>, string, string]>([
  [
    { added: 2 },
    { soldOut: groceries },
    'Agregamos 2 productos a tu carrito',
    'Agotados: Arroz, Café y 2 más.',
  ],
  [
    { had: 1 },
    { soldOut: groceries.slice(3) },
    'Lo demás ya está en tu carrito',
    'Agotado: Un nombre que no cabe en...',
  ],
  [
    { had: 1 },
    {
      soldOut: [{ name: 'Chaqueta impermeable para mujer', sku: 'M, Azul' }],
      stuck: [groceries[0]!],
    },
    'Lo demás ya está en tu carrito',
    'Agotado: Chaqueta imper... (M, Azul). Revisa en tu carrito: Arroz.',
  ],
  [
    {},
    { forbidden: [{ name: 'Ron añejo' }], unsold: [{}, {}] },
    'No pudimos agregar tu lista',
    'No permitido para tu edad: Ron añejo. 2 productos no se venden en esta tienda.',
  ],
])('a list that went in by half: %j, %j', (counts, left, text1, text2) => {
  const purchase = { added: 0, had: 0, ...counts, left: { ...nothingLeft(), ...left } };
  expect(describePurchase(purchase)).toMatchObject({ type: 'info', text1, text2 });
});
