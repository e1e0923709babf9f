import { buildCatalog } from '../catalog/buildCatalog';
import { replyTo } from './replyTo';

const { products } = buildCatalog(1);

/** The assistant's answer to the last of these texts, and the products that it shows. */
function tell(...texts: string[]) {
  let reply = replyTo(texts[0]!, [], products);
  for (const text of texts.slice(1)) reply = replyTo(text, reply.choices ?? [], products);
  const lists = [...reply.message.matchAll(/productList:([\d,]+)/g)].map(([, ids]) =>
    ids!.split(',').map((id) => products.find((product) => product.id === id)!),
  );
  const kinds = new Set(lists.flat().map(({ categories }) => categories.at(-1)!.name));
  return { message: reply.message, lists, kinds: [...kinds].sort() };
}

test('a plan gets a list for each side of it, and the answer to her question one of them', () => {
  expect(tell('algo para el desayuno').lists).toHaveLength(3);
  expect(tell('algo para el desayuno', 'de sal').kinds).toEqual(['Arepas', 'Huevos', 'Quesos']);
  expect(tell('algo para el desayuno', 'de sal', 'Quesos').kinds).toEqual(['Quesos']);
  expect(tell('Busco un regalo', 'Para él').kinds).toEqual(['Hombre']);
});

test.each([
  ['Busco pan', ['Pan Empacado', 'Panadería']],
  ['¿Tienes televisores?', ['Televisores']],
  ['Gracias, ahora quiero una lavadora', ['Lavadoras']],
  ['Arroz para 10 personas', ['Arroces Empacados y Granel', 'Comidas Preparadas Congeladas']],
])('she finds what is meant with "%s"', (text, kinds) => {
  expect(tell(text).kinds).toEqual(kinds);
});

test.each([
  ['¿Qué trae el kit escolar?', /Morral escolar.*\nproductSpecification:\d+ productList:\d+$/s],
  ['Muchas gracias', /calification:1,2,3,4,5$/],
  ['Hola', /^¡Hola! Soy Nua/],
  ['Sí', /^¡Listo!/],
  ['xyzw', /^No encontré nada/],
])('"%s" is answered in its own way', (text, answer) => {
  expect(tell(text).message).toMatch(answer);
});
