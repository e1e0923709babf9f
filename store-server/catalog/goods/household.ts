export const household = `
# Supermercado
## Aseo del Hogar
### Cuidado de la Ropa
> Ropa limpia y con buen olor, lavada tras lavada.
Detergente en polvo multiusos | Ropaviva | bag bubbles | 1 kg 10490, 3 kg 29900
Detergente líquido ropa de color | Ropaviva | jug t-shirt | 3 L 36900
Detergente líquido ropa oscura | Ropaviva | jug#1f2937 jeans | 1,8 L 26900
Suavizante floral | Suaviluna | jug blossom | 1 L 8990
Suavizante brisa fresca | Suaviluna | pouch#5aa9e6 water-wave | 900 ml 7490
Jabón en barra para ropa | Ropaviva | packet soap | 300 g 2990
Quitamanchas en polvo | Ropaviva | tub sparkles | 450 g 18900
Blanqueador | Limpiorix | jug#607d8b sparkles | 3,8 L 9990
### Cuidado de Superficies
> Limpia, desengrasa y deja la casa oliendo a limpio.
Limpiapisos lavanda | Limpiorix | jug#7e57c2 tulip | 1 L 6490
Limpiapisos pino | Limpiorix | jug evergreen-tree | 1 L 6490
Desengrasante de cocina | Limpiorix | spray#f28c1c cooking | 500 ml 10900
Limpiavidrios | Limpiorix | spray#1e88e5 window | 500 ml 8490
Lavaloza en crema de limón | Brillandina | tub lemon | 450 g 7290
Lavaloza líquido | Brillandina | bottle#43a047 lime | 720 ml 10900
Desinfectante para baños | Limpiorix | spray#00838f toilet | 500 ml 9900
Esponja doble uso | Doña Norva | packet sponge | 3 un 3990
Ambientador en aerosol manzana y canela | Limpiorix | can#b71c1c red-apple | 360 ml 11900
Trapero de microfibra | Doña Norva | broom#1e88e5 | 14900
Escoba de cerdas suaves | Doña Norva | broom | 11900
### Papeles Desechables
> Suave, resistente y rendidor.
Papel higiénico triple hoja | Nubelisa | pack roll-of-paper | 4 rollos 7490, 12 rollos 20900, 24 rollos 38900
Papel higiénico doble hoja | Doña Norva | pack roll-of-paper | 12 rollos 13900
Toallas de cocina | Nubelisa | pack#43a047 roll-of-paper | 2 rollos 8490
Servilletas | Nubelisa | packet cloud | 300 un 7690
Pañuelos faciales | Nubelisa | packet blossom | 75 un 5290
### Desechables
> Prácticos para la cocina, la basura y la fiesta.
Bolsas para basura | Bolsaluz | packet wastebasket | 30 un 9990
Bolsas con cierre hermético | Bolsaluz | packet sandwich | 25 un 7490
Papel aluminio | Bolsaluz | packet#90a4ae baguette-bread | 16 m 6490
Vasos de cartón | Bolsaluz | pack cup-with-straw | 20 un 5490

## Cuidado Personal y Belleza
### Cuidado del Cabello
> Cabello limpio, suave y con brillo.
Shampoo reparación total | Sabilina | bottle four-leaf-clover | Contenido: 200 ml 11900, 400 ml 19900, 750 ml 31900
Acondicionador reparación total | Sabilina | bottle#a5d6a7 four-leaf-clover | Contenido: 200 ml 11900, 400 ml 19900
Shampoo anticaspa | Sabilina | bottle#1565c0 snowflake | Contenido: 200 ml 13900, 400 ml 23900
Crema para peinar rizos definidos | Rizolea | bottle coconut | Contenido: 150 ml 10900, 300 ml 17900
Tratamiento capilar de aguacate | Rizolea | jar avocado | 300 g 24900
Tinte permanente | Rizolea | box hair-pick | Tono: Castaño/Negro/Rubio 16900
Gel fijador | Rizolea | tub#1e88e5 droplet | 250 g 7490
### Desodorante y Antitranspirante
> Protección que dura todo el día.
Desodorante en barra | Fresalma | stick snowflake | 45 g 13900
Desodorante en aerosol | Fresalma | can water-wave | 150 ml 17900
Desodorante roll-on sin perfume | Fresalma | stick#90a4ae feather | 50 ml 9900
Talco para pies | Fresalma | bottle#26a69a foot | 150 g 12900
### Cuidado Oral
> Sonrisa limpia y aliento fresco.
Crema dental triple acción | Dentibrisa | tube tooth | 75 ml 5490
Crema dental blanqueadora | Dentibrisa | tube#1565c0 sparkles | 100 ml 12900
Cepillo de dientes suave | Dentibrisa | toothbrush | 2 un 9900
Enjuague bucal de menta | Dentibrisa | bottle#00897b herb | 500 ml 19900
Seda dental | Dentibrisa | packet#90caf9 tooth | 50 m 7900
### Jabones y Cremas
> Para consentir la piel todos los días.
Jabón de tocador con avena | Jabonelle | packet#d9b380 soap | 3 un 7990
Jabón líquido para manos | Jabonelle | lotion-bottle#5aa9e6 | 500 ml 12900
Crema corporal de almendras | Jabonelle | bottle#e0b080 chestnut | 400 ml 18900
Protector solar facial FPS 50 | Pielora | tube sun | 50 g 54900
### Protección Sanitaria
> Comodidad y absorción día y noche.
Toallas higiénicas con alas | Lunaflor | packet blossom | 10 un 5490
Protectores diarios | Lunaflor | packet#f48fb1 feather | 60 un 9490
Tampones | Lunaflor | packet#8e44ad droplet | 16 un 17900
### Afeitado y Maquillaje
> Los básicos de tu neceser.
Máquina de afeitar de tres hojas | Rasurelo | razor | 2 un 12900
Espuma de afeitar | Rasurelo | can cloud | 200 ml 15900
Labial mate de larga duración | Lunatela | lipstick | Color: Rojo/Rosado/Vinotinto 19900
Esmalte de uñas | Lunatela | nail-polish | Color: Rosado/Rojo/Morado 6900

## Para tu Mascota
### Perros
> Alimento completo y diversión para el más consentido de la casa.
Alimento seco para perro adulto | Patacanela | bag dog | 2 kg 26900, 22,7 kg 229900
Alimento seco para cachorro | Patacanela | bag#1e88e5 guide-dog | 2 kg 29900
Alimento húmedo de res | Patacanela | pouch cut-of-meat | 100 g 3490
Galletas para perro | Patacanela | box bone | 500 g 12900
Hueso de carnaza | Patacanela | bone | 3 un 9900
Pelota de caucho para perro | Patacanela | tennis | 12900
Shampoo antipulgas | Patacanela | bottle#43a047 poodle | 250 ml 18900
### Gatos
> Para gatos exigentes y felices.
Alimento seco para gato adulto | Michirica | bag cat | 3 kg 49900
Alimento seco para gato esterilizado | Michirica | bag#00838f black-cat | 1,5 kg 34900
Alimento húmedo de atún | Michirica | pouch fish | 85 g 3290
Arena sanitaria aglomerante | Michirica | bag paw-prints | 4,5 kg 19900
Ratón de juguete | Michirica | mouse | 8900
### Otras Mascotas
> También para los más pequeños.
Alimento para aves | Patacanela | bag#43a047 parrot | 500 g 7900
Alimento para peces | Patacanela | jar#1e88e5 tropical-fish | 50 g 9900

## Para tu Bebé
### Alimentación del Bebé
> Nutrición pensada para cada etapa.
Compota de manzana | Papillita | jar red-apple | 113 g 3490
Compota de pera | Papillita | jar#8bb34a pear | 113 g 3490
Cereal infantil de arroz | Papillita | box cooked-rice | 200 g 12900
Fórmula infantil etapa 1 | Papillita | tin baby-bottle | 900 g 119900
### Cuidado de la Nalguita
> Piel seca y tranquila toda la noche.
Pañales etapa 3 | Nubebé | pack baby | 30 un 29900, 100 un 89900
Pañales etapa 4 | Nubebé | pack#f48fb1 baby | 100 un 97900
Crema antipañalitis | Nubebé | tube baby | 60 g 19900
### Aseo del Bebé
> Suave con su piel, sin lágrimas.
Toallitas húmedas | Nubebé | packet droplet | 50 un 6490, 4 paquetes de 100 un 39900
Shampoo de manzanilla para bebé | Nubebé | bottle#ffd54f blossom | 400 ml 22900
Jabón líquido de pies a cabeza | Nubebé | lotion-bottle#8ecae6 | 400 ml 24900
`;
