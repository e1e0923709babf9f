export const pantry = `
# Supermercado
## Despensa
### Arroces Empacados y Granel
> Grano seleccionado que queda suelto y rinde en la olla.
Arroz blanco premium | Granavera | bag cooked-rice | 500 g 2850, 1 kg 5450, 5 kg 25400
Arroz blanco | Doña Norva | bag cooked-rice | 500 g 2190, 5 kg 19900
Arroz parbolizado | Arrozuela | bag sheaf-of-rice | 500 g 3150, 1 kg 5980
Arroz integral | Granavera | bag#8d6e4a sheaf-of-rice | 500 g 3950, 1 kg 7600
Arroz con fideos y verduras | Arrozuela | bag curry-rice | 300 g 4650
Arroz blanco a granel | | cooked-rice | libra 1900
### Granos
> Granos limpios y parejos, listos para remojar y llevar a la olla a presión.
Lentejas | Granavera | bag beans#8a7a45 | 500 g 3690
Fríjol cargamanto rojo | Granavera | bag beans | 500 g 7490
Fríjol bola roja | Arrozuela | bag beans#a03a3a | 500 g 6890
Fríjol caraota negra | Arrozuela | bag beans#2b2b33 | 500 g 4980
Garbanzo | Granavera | bag beans#dcb878 | 500 g 4590
Arveja verde seca | Doña Norva | bag pea-pod | 500 g 2990
Maíz trillado blanco | Doña Norva | bag ear-of-corn | 500 g 2450
Maíz pira para crispetas | Granavera | bag popcorn | 500 g 3350
### Aceites
> Para freír, aderezar y cocinar todos los días.
Aceite vegetal | Girasolín | jug sunflower | 900 ml 9450, 3 L 28900, 5 L 45900
Aceite de girasol | Girasolín | bottle sunflower | 1 L 15900
Aceite vegetal | Doña Norva | jug cooking | 1 L 8290
Aceite de oliva extra virgen | Olivarena | wine olive | 500 ml 39900
### Harinas
> Harina fina que amasa fácil, sin grumos.
Harina de maíz blanco precocida | Maizuela | bag ear-of-corn | 500 g 2690, 1 kg 4990
Harina de maíz amarillo precocida | Maizuela | bag flatbread#f0c040 | 1 kg 5090
Harina de trigo | Trigalinda | bag bread | 500 g 2390, 1 kg 4450
Harina de trigo integral | Trigalinda | bag#8d5a2b croissant | 500 g 3190
Fécula de maíz | Maizuela | box custard | 200 g 4150
Premezcla para pancakes | Trigalinda | box pancakes | 300 g 6990
Avena en hojuelas | Crocantix | bag bowl-with-spoon | 400 g 4390, 1 kg 9850
### Pastas Alimenticias
> Sémola de trigo durum. Al dente en pocos minutos.
Spaghetti | Pastarella | bag spaghetti | 250 g 1990, 500 g 3690
Pasta tornillos | Pastarella | bag#e8881a spaghetti | 250 g 2090
Pasta conchas | Pastarella | bag#43a047 spaghetti | 250 g 2090
Fideos cabello de ángel | Doña Norva | bag steaming-bowl | 250 g 1450
Lasaña precocida | Pastarella | box pie | 400 g 11900
### Salsas, Aderezos y Condimentos
> El toque que le faltaba al plato.
Salsa de tomate | Salsamora | pouch tomato | 200 g 3590, 400 g 6750
Mayonesa | Salsamora | pouch egg#f7d774 | 200 g 4450, 400 g 8390
Salsa rosada | Salsamora | pouch#f48fb1 shrimp | 200 g 4590
Mostaza | Salsamora | bottle#f2b705 hot-dog | 250 g 5290
Ají picante con cilantro | Salsamora | bottle#5c8a2e hot-pepper | 165 ml 6450
Vinagre blanco | Huertalia | bottle droplet | 500 ml 2690
Sal refinada yodada | Doña Norva | bag salt | 1 kg 1990
Color con comino | Huertalia | jar#d97706 sheaf-of-rice | 60 g 4290
Ajo en polvo | Huertalia | jar garlic | 60 g 5190
### Caldos, Sopas y Cremas
> Sabor casero en minutos.
Caldo de gallina en cubos | Ollanueva | packet rooster | 8 cubos 3190, 24 cubos 8690
Caldo de costilla en cubos | Ollanueva | packet#8b3a1e meat-on-bone | 8 cubos 3390
Crema de pollo con champiñones | Ollanueva | bag brown-mushroom | 76 g 4590
Sancocho de gallina en sobre | Ollanueva | bag#3f8f3a pot-of-food | 70 g 4190
Sopa de pollo con fideos | Ollanueva | bag#f2b705 steaming-bowl | 60 g 3290
### Endulzantes
> Dulce de caña de nuestros cañaduzales.
Panela cuadrada | Panelaura | pouch brick#a0692d | 500 g 3590, 1 kg 6890
Panela pulverizada | Panelaura | bag#a0692d hot-beverage | 500 g 4690
Panela redonda en atado | Doña Norva | bag cookie#a0692d | 4 un 7490
Azúcar blanca | Dulcaña | bag#dfe9f2 ice | 1 kg 4590
Azúcar morena | Dulcaña | bag#9a6a3a cookie | 1 kg 4490
Endulzante con stevia | Dulcaña | box herb | 100 sobres 15900
Miel de abejas | Huertalia | jar honey-pot | 300 g 19900
### Cereales
> Crocante hasta la última cucharada.
Hojuelas de maíz azucaradas | Crocantix | box bowl-with-spoon | 300 g 9790
Aros de cereal con sabor a frutas | Crocantix | box#c2185b doughnut | 300 g 12900
Bolitas de cereal con chocolate | Crocantix | box#6b3410 chocolate-bar | 330 g 13400
Granola con almendras y miel | Huertalia | pouch chestnut | 400 g 13900
Barra de cereal con frutos rojos | Crocantix | packet#b83280 strawberry | 6 un 9490
### Galletas
> Para el café de la tarde y la lonchera de mañana.
Galletas de soda | Migalina | bag rice-cracker | 5 tacos 8990
Galletas rellenas de vainilla | Migalina | bag#f2d58a cookie | 12 un 8990
Galletas con chips de chocolate | Migalina | box cookie | 180 g 7490
Galletas integrales con semillas | Migalina | box#6b7d3a cookie | 9 un 8290
Galletas wafer de fresa | Doña Norva | bag strawberry | 200 g 4350
Galletas de leche en forma de animales | Migalina | bag#f2b705 rabbit | 150 g 3990
### Café, Chocolate y Aromáticas
> Cosecha colombiana para empezar el día.
Café molido tostión media | Cumbrales | pouch hot-beverage | 250 g 15900, 500 g 29900
Café en grano de origen Huila | Alto Neblina | pouch#6b3410 hot-beverage | 340 g 36900
Café instantáneo granulado | Cumbrales | jar hot-beverage | 170 g 26900
Café molido | Doña Norva | bag hot-beverage | 500 g 22900
Chocolate de mesa con clavos y canela | Abuela Tulia | packet chocolate-bar | 250 g 9290, 500 g 17900
Chocolate de mesa sin azúcar | Abuela Tulia | packet#1f6f54 chocolate-bar | 200 g 12900
Chocolate en polvo para la leche | Abuela Tulia | jar glass-of-milk | 400 g 13900
Aromática de manzanilla y limonaria | Tealuna | packet blossom | 20 sobres 4290
Aromática de frutos rojos | Tealuna | packet#b83280 cherries | 20 sobres 4690
Té verde | Tealuna | packet teapot | 20 sobres 6190
### Enlatados y Conservas
> Siempre a la mano en la alacena.
Atún en agua | Barlovía | tin fish | 160 g 6290, 4 latas de 160 g 23900
Atún en aceite | Barlovía | tin fish#d97706 | 160 g 6290
Sardinas en salsa de tomate | Barlovía | tin#c62828 tropical-fish | 425 g 7990
Maíz dulce en grano | Huertalia | tin ear-of-corn | 241 g 6390
Arvejas con zanahoria | Huertalia | tin carrot | 300 g 5490
Duraznos en almíbar | Huertalia | tin#f4845f peach | 820 g 14900
Mermelada de mora | Salsamora | jar#5e1224 grapes | 300 g 8690
Arequipe | Vacalinda | tub custard | 250 g 7290
Bocadillo veleño en hoja de bijao | Panelaura | packet tamale | 12 un 8990

## Desayuno
### Arepas
> Directo a la parrilla o al sartén: doradas por fuera, suaves por dentro.
Arepa blanca delgada | Maizuela | bag flatbread#f3e8d2 | 5 un 3290
Arepa amarilla | Maizuela | bag flatbread#f0c040 | 5 un 3490
Arepa antioqueña redonda | Fogonela | bag flatbread | 10 un 4690
Arepa de queso | Fogonela | bag cheese-wedge | 5 un 8490
Arepa de chócolo con queso | Fogonela | bag ear-of-corn | 5 un 9990
Arepa boyacense rellena de cuajada | Fogonela | bag stuffed-flatbread | 4 un 8990
Arepa de maíz pelado | Maizuela | bag flatbread#c9a227 | 5 un 4290
Arepa integral con linaza y chía | Maizuela | bag flatbread#8d6e4a | 5 un 5190
Arepa santandereana con chicharrón | Fogonela | bag bacon | 4 un 7990
Mini arepas para picar | Doña Norva | bag flatbread#f5ecd2 | 20 un 5490
Arepa de yuca con queso costeño | Fogonela | bag roasted-sweet-potato#d8c3a5 | 5 un 8690
Arepa blanca | Doña Norva | bag flatbread#eadfc8 | 10 un 4490
### Lácteos
> Fresco del hato a tu nevera.
Leche entera | Vacalinda | carton glass-of-milk | 1 L 4690, 6 bolsas de 1,1 L 26900
Leche deslactosada | Vacalinda | carton#9575cd cow | 1 L 5190
Leche semidescremada | Prado Niebla | carton#26a69a glass-of-milk | 1 L 4790
Leche entera | Norvanta | carton cow | 1 L 3990
Bebida de almendras sin azúcar | Prado Niebla | carton#b08968 chestnut | 946 ml 11900
Yogurt con fresa | Vacalinda | bottle#e5487f strawberry | 200 g 2990, 1 kg 10900
Yogurt con melocotón | Vacalinda | bottle#f4845f peach | 1 kg 10900
Yogurt griego natural | Prado Niebla | tub blueberries | 150 g 5490, 500 g 15900
Kumis | Prado Niebla | bottle#d9b36c glass-of-milk | 1 kg 9490
Avena lista con canela | Vacalinda | bottle#b08968 sheaf-of-rice | 250 ml 3290
Leche en polvo entera | Prado Niebla | bag glass-of-milk | 900 g 37900
Leche condensada | Vacalinda | tin custard | 397 g 10900
Crema de leche | Vacalinda | carton#e5487f shortcake | 200 ml 4890
### Pan Empacado
> Miga suave, recién salido del horno.
Pan tajado blanco | Hornabella | bag bread | 450 g 6290
Pan tajado integral | Hornabella | bag bread#7a4a1e | 500 g 7890
Pan para hamburguesa | Hornabella | bag hamburger | 6 un 6490
Pan para perro caliente | Hornabella | bag hot-dog | 8 un 6490
Mogolla integral | Doña Norva | bag bagel#8d5a2b | 6 un 5290
Tostadas integrales | Hornabella | box waffle | 15 un 5990
Ponqué casero de naranja | Hornabella | box tangerine | 260 g 8490

## Huevos y Derivados Lácteos
### Huevos
> Frescos y revisados uno por uno.
Huevo rojo AA | Gallinita Azul | eggs#b9744a | 12 un 8690, 30 un 19900
Huevo blanco A | Doña Norva | eggs#efe6da | 30 un 16900
Huevo campesino de gallina feliz | Gallinita Azul | eggs#d9a066 | 12 un 13900
Huevo de codorniz | Gallinita Azul | eggs#c9b79c | 24 un 9490
### Quesos
> Hechos con leche fresca de la sabana.
Queso campesino | Quesalba | tray cheese-wedge#eadba6 | 250 g 8990, 500 g 16900
Queso costeño | | cheese-wedge#eadba6 | media libra 7980
Queso doble crema tajado | Quesalba | tray cheese-wedge#f5cf3a | 250 g 11900, 400 g 18400
Queso mozzarella tajado | Vacalinda | tray cheese-wedge#f0d070 | 400 g 19900
Queso parmesano rallado | Quesalba | pouch cheese-wedge | 100 g 10900
Cuajada fresca | Quesalba | tub#f3f0e6 cheese-wedge | 250 g 7990
Quesillo en hoja | Quesalba | tray leafy-green | 250 g 9490
Suero costeño | Quesalba | tub bowl-with-spoon | 200 g 6290
### Mantequilla y Margarina
> Para la arepa, el pan y todo lo demás.
Mantequilla con sal | Prado Niebla | packet butter | 125 g 6690, 250 g 12500
Margarina para mesa y cocina | Girasolín | tub butter | 250 g 4690, 500 g 8590
Margarina en barra | Doña Norva | packet#f0c040 butter | 4 barras 8490
`;
