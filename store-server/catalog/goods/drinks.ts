/**
 * Lists drinks, snacks, liquors and cigarettes as text, with headings of three levels, sentences
 * after ">" and rows of name, brand, picture and sizes with prices. A comma with a space parts two
 * sizes, one without is a decimal: "400 ml 2890, 1,5 L 5690". A size such as "6 latas de 269 ml"
 * has the form that drawPicture shows as a pack. Headings are keys elsewhere: "Licores" and
 * "Isotónicos y Energizantes" set minimum ages in describeGood, and "Whisky" and "Vinos" choose a
 * collection, so a heading renamed here must be renamed there too.
 */
export const drinks = `
# Supermercado
## Bebidas
### Gaseosas
> Bien fría, con mucho gas.
Gaseosa cola | Kolimba | bottle bubbles | 400 ml 2890, 1,5 L 5690, 12 botellas de 250 ml 19900
Gaseosa cola sin azúcar | Kolimba | can#1d1d1b bubbles | 330 ml 2790
Gaseosa de manzana | Burbunela | bottle#e5487f red-apple | 1,5 L 4990
Gaseosa de naranja | Burbunela | bottle tangerine | 1,5 L 4990
Gaseosa de uva | Burbunela | bottle#6a1b9a grapes | 1,5 L 4990
Gaseosa de limón | Burbunela | bottle#43a047 lime | 1,5 L 4990
Soda | Burbunela | can#90a4ae bubbles | 6 latas de 269 ml 13900
### Aguas
> De manantial, liviana y pura.
Agua sin gas | Fuentelisa | bottle droplet | 600 ml 1990, 24 botellas de 300 ml 21900
Agua con gas | Fuentelisa | bottle#1565c0 bubbles | 600 ml 2190
Agua potable en garrafa | Fuentelisa | jug water-wave | 5 L 8490
Agua saborizada de maracuyá | Fuentelisa | bottle#f2b705 lemon | 500 ml 2890
### Jugos y Refrescos
> Con fruta de verdad.
Néctar de mango | Frutunga | carton mango | 1 L 5990
Néctar de pera | Frutunga | carton#8bb34a pear | 200 ml 1990
Jugo de naranja 100 % | Frutunga | carton tangerine | 1 L 11900
Refresco de mora en caja | Frutunga | carton blueberries#7b1f3a | 6 un 9490
Refresco en polvo de mandarina | Frutunga | bag tangerine | 18 g 1290
### Té Frío
> Té negro con fruta, para refrescar la tarde.
Té frío de limón | Tealuna | bottle lemon | 1,5 L 5690
Té frío de durazno | Tealuna | bottle#f4845f peach | 1,5 L 5690
Té frío en polvo de limón | Tealuna | jar lemon | 450 g 14900
### Hidratantes
> Repone lo que sudaste.
Bebida hidratante de mandarina | Hidraló | bottle#f28c1c tangerine | 500 ml 3890
Bebida hidratante de frutos rojos | Hidraló | bottle#c62828 cherries | 500 ml 3890
Bebida hidratante de maracuyá | Hidraló | bottle high-voltage | 500 ml 3890
### Isotónicos y Energizantes
> No recomendada para menores, embarazadas ni personas sensibles a la cafeína.
Bebida energizante original | Ráfaga 7 | can high-voltage | 250 ml 3290
Bebida energizante sin azúcar | Ráfaga 7 | can#607d8b high-voltage | 473 ml 5490

## Pasabocas y Helados
### Pasabocas
> Abrir, compartir y repetir.
Papas fritas naturales | Crujiloma | bag potato#f2c230 | 115 g 6490
Papas fritas sabor a limón | Crujiloma | bag#43a047 lime | 115 g 6490
Papas fritas sabor a pollo | Crujiloma | bag poultry-leg#e0a100 | 38 g 2390, 12 paquetes de 25 g 17900
Platanitos verdes | Platanela | bag banana#6a9c3a | 160 g 5990
Platanitos maduros | Platanela | bag banana | 60 g 2690
Chicharrones con limón | Crujiloma | bag bacon | 40 g 4290
Rosquitas de queso | Crujiloma | bag pretzel | 90 g 4390
Maní salado | Manilú | bag peanuts | 200 g 7690
Mezcla de nueces y frutos secos | Manilú | pouch chestnut | 180 g 14900
Crispetas de mantequilla para microondas | Crujiloma | box popcorn | 3 un 9900
Pasabocas surtidos para lonchera | Crujiloma | pack#0b6e4f popcorn | 12 un 18900
### Dulces y Chocolatinas
> Un antojo chiquito que cae muy bien.
Chocolatina de leche | Abuela Tulia | packet chocolate-bar | 12 g 1190, 24 un 25900
Chocolatina blanca con galleta | Abuela Tulia | packet#e8d5b0 cookie | 30 g 2990
Bombones rellenos de chicle | Confitela | bag lollipop | 24 un 10900
Gomitas de frutas | Confitela | bag#43a047 teddy-bear | 80 g 3490
Chicles de menta | Confitela | packet#00897b herb | 14 g 1690
Masmelos | Confitela | bag cloud | 145 g 4590
### Helados y Paletas
> Cremosos, con pedacitos de fruta.
Helado de vainilla | Heladuna | tub soft-ice-cream | 1 L 17900
Helado de ron con pasas | Heladuna | tub#8b5e34 ice-cream | 1 L 18900
Helado de arequipe | Heladuna | tub#c98a3a custard | 1 L 18900
Paletas de agua surtidas | Heladuna | box shaved-ice | 8 un 12900
Conos con vainilla y chocolate | Heladuna | box#6b3410 soft-ice-cream | 4 un 15900
Paleta de mango biche con sal | Heladuna | bag#8bb34a mango | 70 ml 3490

## Licores
> El exceso de alcohol es perjudicial para la salud. Prohíbase el expendio de bebidas embriagantes a menores de edad.
### Cervezas
Cerveza rubia | Páramo Rubio | can sheaf-of-rice | 330 ml 3190, 6 latas de 330 ml 17900, 24 latas de 330 ml 67900
Cerveza rubia en botella | Páramo Rubio | beer beer-mug | 330 ml 3390
Cerveza roja | Páramo Rubio | can#a61c1c maple-leaf | 330 ml 3490, 6 latas de 330 ml 19900
Cerveza artesanal negra | Tres Frailejones | beer#1d1d1b mountain | 330 ml 8900
Cerveza artesanal de trigo | Tres Frailejones | beer sheaf-of-rice | 330 ml 8900
Cerveza artesanal IPA | Tres Frailejones | beer#d97706 herb | 330 ml 9400
Cerveza ligera | Bahía Lenta | can palm-tree | 269 ml 2690, 6 latas de 269 ml 14900
Cerveza sin alcohol | Bahía Lenta | can#90a4ae water-wave | 330 ml 3190
Refajo | Bahía Lenta | can#ff7f11 clinking-beer-mugs | 330 ml 2890
### Aguardientes y Rones
Aguardiente sin azúcar | Cañalunar | spirit crescent-moon | 375 ml 28900, 750 ml 52900
Aguardiente tradicional | Cañalunar | spirit#c1121f sheaf-of-rice | 750 ml 50900
Ron añejo 3 años | Marebrisa | spirit ship | 750 ml 62900
Ron añejo 8 años | Marebrisa | spirit#6b3410 ship | 750 ml 94900
### Whisky
Whisky blended | Old Harrowby | spirit tumbler-glass | 750 ml 98900
Whisky 12 años | Glen Tarrow | spirit tumbler-glass | 750 ml 159900
Whisky de malta 18 años | Glen Tarrow | spirit deer | 750 ml 489900
### Vodka
Vodka | Vostrika | spirit snowflake | 750 ml 64900
Vodka con frutos rojos | Vostrika | spirit cherries#c2185b | 750 ml 67900
### Tequila
Tequila reposado | Don Ocelote | spirit cactus | 750 ml 109900
### Ginebra
Ginebra seca | Botanika Doce | spirit cucumber | 700 ml 99900
### Cremas de Licor
Crema de whisky | Cremandina | spirit hot-beverage | 750 ml 59900
### Cocteles
Coctel de maracuyá | Coctelino | can tropical-drink | 269 ml 5490
Coctel margarita listo para servir | Coctelino | bottle#43a047 cocktail-glass | 1 L 38900
### Vinos
Vino tinto cabernet sauvignon | Viña Tarapal | wine grapes | 750 ml 36900
Vino tinto merlot reserva | Casa Lemuria | wine wine-glass | 750 ml 58900
Vino blanco sauvignon blanc | Viña Tarapal | wine#8bb34a grapes | 750 ml 36900
Vino espumoso rosado | Casa Lemuria | wine#e88ba5 clinking-glasses | 750 ml 52900

## Cigarrillos y Vaporizadores
### Cigarrillos
> Fumar mata. Prohibida su venta a menores de edad.
Cigarrillos azules | Norte Azul | box cigarette | 20 un 12900
Cigarrillos mentolados | Norte Azul | box#2e7d32 cigarette | 20 un 12900
`;
