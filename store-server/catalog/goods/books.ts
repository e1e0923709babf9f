/** Series of books, as `head | author | picture | price`; there is one about each place. */
const series = `
# Libros
## Novelas
> Una historia para leer sin prisa, con aire de nuestra tierra.
La casa | Marcela Arboleda | book#7b1e3b derelict-house | 49900
Los días | Julián Cifuentes | book#0f766e sunrise-over-mountains | 45900
El secreto | Rocío Bohórquez | book#4338ca old-key | 52900
Cartas | Esteban Montaño | book#b45309 envelope | 38900
El tren | Liliana Sarmiento | book#1f2937 locomotive | 56900
La noche | Camilo Perdomo | book#1d3557 milky-way | 47900
El faro | Yolanda Quiñones | book#0369a1 sailboat | 42900
Los herederos | Andrés Galvis | book#5b2c0f ring | 61900
La fotógrafa | Paola Tovar | book#be185d camera | 54900
El violín | Hernán Saldarriaga | book#78350f violin | 48900
## Crónicas y Viajes
> Para conocer el país desde la silla o con la maleta lista.
Caminos | Nubia Carvajal | book#3f6212 compass | 59900
Aves | Germán Pinzón | book#0e7490 parrot | 89900
Leyendas | Amparo Cárdenas | book#6d28d9 fire | 41900
Guía | Rodrigo Barrera | book#c2410c world-map | 64900
Historia | Beatriz Aldana | book#92400e classical-building | 72900
Retratos | Fabio Zambrano | book#334155 camera-with-flash | 119900
Por los ríos | Clara Echeverri | book#1d4ed8 canoe | 53900
Fiestas | Wilson Murillo | book#e11d48 drum | 46900
Plantas | Gloria Peñaranda | book#166534 potted-plant | 78900
Cielos | Óscar Villamizar | book#0284c7 cloud | 69900
## Libros de Cocina
> Recetas probadas, paso a paso y con ingredientes de la plaza.
Recetas | Mercedes Lozano | book#c8451b pot-of-food | 57900
Amasijos | Teresa Rincón | book#a16207 croissant | 44900
Dulces | Pilar Ocampo | book#ec4899 cupcake | 49900
El fogón | Ramiro Palacios | book#991b1b cooking | 66900
Sopas | Ofelia Mosquera | book#ea580c steaming-bowl | 39900
Sabores | Darío Valderrama | book#15803d curry-rice | 84900
Frutas | Inés Manrique | book#f59e0b mango | 36900
La mesa | Alba Castellanos | book#7c2d12 fork-and-knife-with-plate | 74900
Del mar | Néstor Hurtado | book#0891b2 fish | 62900
Desayunos | Sonia Villegas | book#ca8a04 bread | 34900
## Libros Infantiles
> Letra grande, dibujos a color y ganas de otra página.
Cuentos | Luz Marina Pardo | book#7c3aed unicorn | 29900
El duende | Nicolás Guzmán | book#16a34a mushroom | 27900
La tortuga | Adriana Roldán | book#65a30d turtle | 24900
Adivinanzas | Mauricio Cuéllar | book#db2777 balloon | 19900
Canciones | Estela Figueroa | book#2563eb musical-notes | 32900
El tesoro | Iván Cadavid | book#b45309 world-map | 34900
Animales | Martha Buitrago | book#ea580c frog | 28900
La cometa | Felipe Ordóñez | book#0ea5e9 kite | 25900
Mi primer atlas | Carolina Useche | book#0d9488 globe-showing-americas | 54900
El búho | Jairo Londoño | book#57534e owl | 26900
## Poesía
> Para abrir en cualquier página.
Versos | Elvira Camacho | book#9d174d feather | 31900
La lluvia | Ernesto Rueda | book#475569 cloud-with-rain | 29900
Las flores | Consuelo Baquero | book#be123c hibiscus | 33900
El viento | Álvaro Céspedes | book#0f766e leaf-fluttering-in-wind | 27900
Luna | Miriam Escandón | book#312e81 full-moon | 35900
Cantos | Rubén Caicedo | book#a21caf guitar | 28900
Raíces | Judith Angulo | book#4d7c0f deciduous-tree | 30900
Silencios | Tomás Avellaneda | book#1e293b candle | 26900
El jardín | Irene Pulido | book#15803d butterfly | 36900
Estrellas | Gonzalo Bermúdez | book#1e3a8a star | 32900
`;

/**
 * Each place brings its own preposition, because it is simply put after the head of a series: "La
 * casa" becomes "La casa del Amazonas". The 50 series and 22 places make 1100 books. The position
 * of a place also decides the price and the editions, so one put in or moved changes those of the
 * places behind it; adding at the end leaves the others alone.
 */
const places = [
  'del Amazonas',
  'de Antioquia',
  'de Barichara',
  'de Boyacá',
  'de Cartagena',
  'del Cauca',
  'del Chocó',
  'de La Guajira',
  'del Huila',
  'de los Llanos',
  'del Magdalena',
  'de Mompox',
  'de Nariño',
  'del Pacífico',
  'del páramo',
  'de Providencia',
  'del Quindío',
  'de Salento',
  'de Santander',
  'de la Sierra Nevada',
  'del Tolima',
  'de Villa de Leyva',
];

/** The books of the department: more than a thousand, so that there is a list that long to scroll through. */
export const books = series.replace(
  /^([^#>|]+) \| (.+) \| (.+) \| (\d+)$/gm,
  (_, head, author, picture, price) =>
    places
      .map((place, index) => {
        // Adds 0 to 9 thousand pesos by the position of the place. The factor 7 mixes the order:
        // positions 0, 1, 2 and 3 add 0, 7, 4 and 1 thousand, so a series at 49900 costs 49900,
        // 56900, 53900 and 50900. From position 10 on the additions repeat.
        const paperback = Number(price) + ((index * 7) % 10) * 1000;
        // The remainder is 0, and thus false, at positions 0, 6, 12 and 18, so four books of a
        // series come in two covers and the others have just a price. For "La casa del Chocó", at
        // position 6, this gives "Tapa: Blanda 51900, Dura 69900".
        const editions =
          index % 6 ? paperback : `Tapa: Blanda ${paperback}, Dura ${paperback + 18_000}`;
        // Keeps the four fields of the row that it replaces, with the author and the picture
        // unchanged, so the books of a series share a cover colour and an icon and differ in their
        // title. Headings and the lines with ">" don't match the pattern and stay where they are,
        // which keeps the books under their category.
        return `${head} ${place} | ${author} | ${picture} | ${editions}`;
      })
      .join('\n'),
);
