/*
 * Checks the reading of price lists on one small sample that holds the special cases of the
 * format. The sample is parsed anew in each test that uses it, so no test depends on another. The
 * tests go from the category tree to products and then to the SKUs within one product, and end
 * with a line that must be refused.
 */
import { readGoods } from './readGoods';

/**
 * "Mercado" is opened twice on purpose, as two separate lists would do. "Lulo" has an empty brand
 * cell, "2,5 kg" a comma that must not part two prices, and "Balde" a fixed slug in its last cell.
 */
const lists = `
# Mercado
## Despensa
> Rinde más.
Arroz | Arrozuela | bag cooked-rice | 500 g 3150, 2,5 kg 14900
### Frutas
Lulo | | kiwi-fruit x3 | libra 4450
# Hogar y Lencería (hogar)
> Para la casa.
Bata | Telarena | towel | Talla: S/M 39900, L 42900; Color: Azul/Verde
# Mercado
## Aseo
> Limpia.
Balde | Telarena | bucket | 9900 | balde-2000
`;

it('reads departments once, with their categories', () => {
  const { departments } = readGoods(lists);

  // The second "Mercado" must find the first by its name and add "aseo" to it, so two departments
  // come out of three `#` lines. The ids aren't compared, as toMatchObject ignores properties that
  // aren't listed.
  expect(departments).toMatchObject([
    {
      name: 'Mercado',
      children: [
        { slug: 'despensa', children: [{ slug: 'frutas', children: [] }] },
        { slug: 'aseo', children: [] },
      ],
    },
    { name: 'Hogar y Lencería', slug: 'hogar' },
  ]);
});

it('makes a product of each size', () => {
  const { goods } = readGoods(lists);

  // A size goes into the name and thereby into the slug, but not where there are choices: the gown
  // stays one product. Without a brand of its own, "Lulo" gets the chain's as its brand but not in
  // its name.
  expect(goods.map(({ name, brand, slug }) => [name, brand, slug])).toEqual([
    ['Arroz Arrozuela x 500 g', 'Arrozuela', 'arroz-arrozuela-x-500-g'],
    ['Arroz Arrozuela x 2,5 kg', 'Arrozuela', 'arroz-arrozuela-x-2-5-kg'],
    ['Lulo x libra', 'Norvanta', 'lulo-x-libra'],
    ['Bata Telarena', 'Telarena', 'bata-telarena'],
    ['Balde Telarena', 'Telarena', 'balde-2000'],
  ]);
  expect(goods[1]!.variants[0]!.price).toBe(14900);
  // The remark was made under "Despensa", one level above "Frutas", and still applies since
  // "Frutas" has none.
  expect(goods[2]!.description).toBe('Lulo x libra. Rinde más.');
});

it('makes an SKU of each choice', () => {
  const [gown] = readGoods(lists).goods.filter(({ slug }) => slug === 'bata-telarena');

  // The order counts too: the first choice changes slowest. Three sizes times two colours make six
  // SKUs, each with the price of its size; "S/M 39900" gives both sizes the same one.
  expect(
    gown!.variants.map(({ choices, price }) => [...choices.map(({ value }) => value), price]),
  ).toEqual([
    ['S', 'Azul', 39900],
    ['S', 'Verde', 39900],
    ['M', 'Azul', 39900],
    ['M', 'Verde', 39900],
    ['L', 'Azul', 42900],
    ['L', 'Verde', 42900],
  ]);
});

it('refuses a line that lacks a price', () => {
  // The line has three cells, so the one for prices is undefined and readFamily throws. Its
  // message quotes the line, which is how "Arroz" gets into it.
  expect(() => readGoods('# Mercado\n> Rinde.\nArroz | Arrozuela | bag')).toThrow('Arroz');
});
