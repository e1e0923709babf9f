export const fresh = `
# Supermercado
## Frutas y Verduras
### Frutas
> Escogida a mano en las plazas de la región.
Aguacate hass | | avocado | Peso: Unidad 2490, Kilogramo 11900
Banano criollo | | banana | libra 1600
Plátano hartón maduro | | banana#e0a526 | libra 2300
Plátano hartón verde | | banana#6a9c3a | libra 2200
Lulo | | kiwi-fruit x3 | libra 4450
Mora de Castilla | | blueberries#5e1224 x3 | libra 4900
Guayaba pera | | pear#b5c94a x3 | libra 2600
Maracuyá | | lemon#e2c044 x3 | libra 3700
Granadilla | | tangerine#c98a2b x3 | libra 5450
Curuba | | mango#d9c04a x3 | libra 3450
Tomate de árbol | | egg#a8322a x3 | libra 3200
Uchuva en canastilla | | tray cherries#f2a516 | 250 g 4990
Mango tommy | | mango | Peso: Unidad 3900, Kilogramo 6900
Papaya | | avocado#f08a3c | Peso: Unidad 7900, Kilogramo 4500
Piña oro miel | | pineapple | 6900
Sandía baby | | watermelon | 9900
Naranja para jugo | | tangerine x3 | libra 1800
Mandarina arrayana | | tangerine#f28c1c x3 | libra 3100
Limón tahití | | lime x3 | libra 2950
Manzana roja importada | | red-apple | Peso: Unidad 1900, Kilogramo 11900
Manzana verde importada | | green-apple x3 | libra 6450
Uva verde sin semilla | | grapes#8bb34a | libra 9450
Fresa en canastilla | | tray strawberry | 500 g 8490
Arándanos en canastilla | | tray blueberries | 125 g 7990
Coco | | coconut | 5900
### Verduras
> Fresca cada mañana, del campo a tu cocina.
Papa criolla lavada | | potato#f2c230 x3 | libra 2700
Papa pastusa | | potato x3 | libra 1650
Papa sabanera lavada en malla | | bag potato | 2,5 kg 10900
Yuca | | roasted-sweet-potato#8d6e4a | libra 1850
Arracacha | | ginger-root#e6c27a | libra 3100
Tomate chonto | | tomato x3 | libra 2450
Cebolla cabezona blanca | | onion#efe6d2 x3 | libra 2100
Cebolla cabezona roja | | onion#8e3a6b x3 | libra 2400
Zanahoria | | carrot x3 | libra 1450
Ahuyama | | melon#d9772b | libra 1550
Habichuela | | pea-pod#4a8f3a x3 | libra 3150
Arveja verde desgranada | | tray pea-pod | 250 g 5490
Mazorca tierna | | ear-of-corn x3 | 3 un 4990
Pimentón verde | | bell-pepper | Peso: Unidad 1490, Kilogramo 6900
Pepino cohombro | | cucumber x3 | libra 1600
Lechuga crespa verde | | leafy-green | 3490
Espinaca | | bag leafy-green#2e6b34 | 250 g 4290
Cilantro | | herb | 100 g 1490
Brócoli | | broccoli | 4690
Ajo importado en malla | | garlic | 3 un 2990
Champiñones tajados | | tray brown-mushroom#e6d9c8 | 250 g 8690
Remolacha | | onion#6a1b4d x3 | libra 1700
Guascas y hierbas para ajiaco | | bag#6b8e23 herb | 30 g 2190

## Pollo, Carne y Pescado
### Aves
> Pollo fresco, sin hormonas, conservado en frío.
Pechuga de pollo con hueso | | tray poultry-leg#f6c8a8 | libra 8450
Filete de pechuga de pollo | | tray poultry-leg#f3b59b | libra 12950
Muslos de pollo | | tray poultry-leg | libra 6450
Alas de pollo | | tray poultry-leg#d98b4a | libra 6950
Pollo entero sin vísceras | Gallinita Azul | bag chicken | 1,8 kg 24900
Gallina campesina para sancocho | Gallinita Azul | bag rooster | 2 kg 32900
Menudencias de pollo | | tray anatomical-heart#a8524a | 500 g 4990
### Carnes de Res y Otras
> Cortes madurados y porcionados por nuestros carniceros.
Carne de res para guisar | | tray cut-of-meat | libra 14450
Sobrebarriga | | tray bacon#a83a3a | libra 15950
Carne molida especial | | tray falafel#b04a3a | libra 13450
Punta de anca | | tray cut-of-meat#b03030 | libra 23450
Costilla de res | | tray meat-on-bone | libra 10950
Lomo fino de res | | tray cut-of-meat#8e1b2c | libra 29950
Hígado de res | | tray cut-of-meat#6b2323 | libra 7950
### Carne de Cerdo
> Tierna y jugosa, ideal para la parrilla.
Lomo de cerdo | | tray cut-of-meat#f0a3a3 | libra 12450
Chuleta de cerdo | | tray meat-on-bone#d98b8b | libra 10950
Tocino para chicharrón | | tray bacon | libra 11450
Costilla de cerdo | | tray meat-on-bone#b3564a | libra 11950
### Pescadería
> Pesca del día y congelado en altamar.
Filete de tilapia | | tray fish#90a4ae | libra 17450
Mojarra roja entera | | tray fish#d9604a | libra 11450
Bagre en postas | | tray fish#6b7a80 | libra 14950
Trucha arcoíris deshuesada | | tray tropical-fish | 500 g 21900
Salmón en filete | | tray fish#ff8a65 | media libra 20720
Camarón precocido | Barlovía | bag shrimp | 400 g 27900
Cazuela de mariscos mixta | Barlovía | bag squid | 500 g 24900

## Refrigerados
### Carnes Frías
> Para el desayuno, la lonchera y la picada.
Salchicha ranchera | Ranchuela | bag hot-dog | 7 un 11900
Salchicha larga | Doña Norva | bag#e8772e hot-dog | 500 g 8990
Jamón de cerdo tajado | Ranchuela | tray cut-of-meat#f3b0b0 | 230 g 11900
Mortadela tajada | Ranchuela | tray cut-of-meat#f3a0a8 | 450 g 9490
Salchichón cervecero | Ranchuela | bag roasted-sweet-potato#a83232 | 500 g 10900
Chorizo santarrosano | Ranchuela | tray bacon#8e2a1e | 5 un 13900
Tocineta ahumada | Ranchuela | tray bacon | 150 g 12900
### Platos Frescos
> Listos para calentar y servir.
Tamal tolimense | Ollanueva | tamale | 8900
Hummus de garbanzo | Huertalia | tub falafel | 200 g 9490
Guacamole | Huertalia | tub avocado | 200 g 10900

## Congelados
### Pasabocas Congelados
> Del congelador al horno, sin complicaciones.
Papas a la francesa precocidas | Frescongel | bag french-fries | 1 kg 15900
Deditos de queso | Frescongel | bag cheese-wedge | 12 un 14900
Empanaditas de carne | Frescongel | bag dumpling | 20 un 16900
Patacones precocidos | Frescongel | bag banana#6a9c3a | 400 g 8990
Croquetas de yuca con queso | Frescongel | bag fried-shrimp | 300 g 9900
Nuggets de pollo | Gallinita Azul | bag poultry-leg#e0a04a | 350 g 12900
### Comidas Preparadas Congeladas
> Comida casera para los días de afán.
Pizza de jamón y queso | Frescongel | box pizza | 400 g 15900
Lasaña mixta | Frescongel | box#c62828 pie | 380 g 16900
Ajiaco santafereño | Ollanueva | tub steaming-bowl | 500 g 17900
Fríjoles con garra | Ollanueva | tub#8b3a1e pot-of-food | 450 g 14900
Hamburguesas de res | Ranchuela | box hamburger | 4 un 15900
Pulpa de mora | Pulpalina | bag blueberries#5e1224 | 250 g 4690
Pulpa de lulo | Pulpalina | bag#6b8e23 tangerine | 250 g 4990
Verduras mixtas para arroz | Huertalia | bag carrot | 500 g 6990
Hielo en cubos | Fuentelisa | bag ice | 2 kg 5490

## Cafetería y Delicatessen
### Delicatessen
> Para compartir en una tabla o darse un gusto.
Aceitunas verdes rellenas | Olivarena | jar olive | 240 g 11900
Jamón serrano tajado | Olivarena | tray bacon#9b2c2c | 100 g 24900
Queso brie | Quesalba | box#fbf3df cheese-wedge | 125 g 19900
Tomates secos en aceite de oliva | Olivarena | jar tomato | 200 g 18900
### Panadería
> Horneado varias veces al día en nuestras tiendas.
Pandebono valluno | | bagel#e6b35a | 6 un 9900
Almojábana | | flatbread#e8c06a x3 | 6 un 9900
Buñuelos | | falafel#c98a3a | 6 un 8900
Croissant de mantequilla | | croissant x3 | 4 un 9900
Pan francés | | baguette-bread | 2900
Torta de zanahoria | | shortcake#d97706 | 34900
`;
