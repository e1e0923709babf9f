export const homeAndLeisure = `
# Juguetería
## Muñecas y Peluches
> Compañeros de juego para abrazar.
Oso de peluche 40 cm | Trompolín | teddy-bear | 69900
Unicornio de peluche | Trompolín | unicorn | 59900
Muñecas apilables de madera | Pequelab | nesting-dolls | 45900
Dinosaurio de peluche | Trompolín | sauropod | 54900
## Vehículos y Pistas
> Arranca la imaginación.
Carro de carreras a control remoto | Trompolín | racing-car | 119900
Camión de bomberos con sirena | Trompolín | fire-engine | 74900
Tren de madera con rieles | Pequelab | locomotive | 99900
Helicóptero recargable | Trompolín | helicopter | 89900
Carros metálicos de colección | Trompolín | automobile | 5 un 34900
## Juegos de Mesa y Didácticos
> Para aprender y reírse en familia.
Rompecabezas de 500 piezas | Ludonube | box puzzle-piece | 42900
Parqués y dominó de viaje | Ludonube | box game-die | 29900
Robot armable para pequeños científicos | Pequelab | robot | 129900
Set de pintura con 24 colores | Pequelab | artist-palette | 39900
Ábaco de madera | Pequelab | abacus | 36900
Microscopio infantil | Pequelab | microscope | 99900
## Aire Libre
> A jugar afuera.
Cometa de nailon | Trompolín | kite | 24900
Pistola de agua | Trompolín | water-pistol | 27900
Yoyo luminoso | Trompolín | yo-yo | 14900

# Hogar y Lencería (hogar)
## Dormitorio
> Para descansar de verdad.
Juego de sábanas microfibra | Casa Tejida | packet bed | Tamaño: Sencillo 59900, Semidoble 69900, Doble 79900, Queen 94900
Almohada antialérgica | Dormiluna | pillow | 2 un 49900
Cobija térmica | Casa Tejida | towel#b45309 | Color: Café/Gris/Vinotinto 69900
Cama con base y espaldar | Dormiluna | bed | Tamaño: Sencillo 699900, Doble 899900
## Cocina y Mesa
> Utensilios que duran y se lucen.
Sartén antiadherente 24 cm | Ollaria | pan | 59900
Olla a presión 6 litros | Ollaria | pot | 149900
Batería de cocina de 7 piezas | Ollaria | pot#b91c1c | 249900
Vajilla de 16 piezas | Ollaria | fork-and-knife-with-plate | 119900
Juego de cuchillos | Ollaria | kitchen-knife | 5 un 64900
Vasos de vidrio | Ollaria | tumbler-glass | 6 un 29900
Chocolatera de aluminio con molinillo | Ollaria | kettle#c0c6cb | 39900
## Baño y Decoración
> Detalles que cambian la casa.
Toalla de baño de algodón | Casa Tejida | towel | Color: Azul/Blanco/Verde/Rosado 39900
Espejo decorativo | Maderalta | mirror | 89900
Matera con planta artificial | Maderalta | potted-plant | 34900
Vela aromática de vainilla | Casa Tejida | candle | 24900
Cuadro decorativo | Maderalta | framed-picture | 59900
Bombillo LED 9 W luz cálida | Voltandina | light-bulb | 3 un 17900
## Muebles y Organización
> Todo en su puesto.
Sofá cama de tres puestos | Maderalta | couch-and-lamp | 1299900
Silla de comedor en madera | Maderalta | chair | 189900
Canasta organizadora tejida | Maderalta | basket | 39900
Caja de herramientas | Maderalta | toolbox | 74900

# Moda
## Hombre
> Cómoda, fresca y fácil de lavar.
Camiseta básica de algodón para hombre | Telarena | t-shirt | Talla: S/M/L/XL 34900; Color: Negro/Blanco/Azul
Jean clásico para hombre | Telarena | jeans | Talla: 30/32/34/36 99900
Medias deportivas | Telarena | socks | 3 pares 19900
Zapatillas deportivas para hombre | Caminalia | running-shoe | Talla: 38/39/40/41/42 149900; Color: Gris/Negro
## Mujer
> Prendas que van con todo.
Blusa manga corta para mujer | Lunatela | womans-clothes | Talla: S/M/L 44900; Color: Rosado/Blanco/Verde
Vestido de verano | Lunatela | dress | Talla: S/M/L 89900; Color: Azul/Rojo
Sandalias para mujer | Caminalia | womans-sandal | Talla: 35/36/37/38 69900
Vestido de baño entero | Lunatela | one-piece-swimsuit | Talla: S/M/L 79900
## Niño
> Resistente a los recreos.
Pantaloneta para niño | Telarena | shorts | Talla: 6/8/10/12 29900
Gorra para niño | Telarena | billed-cap | Color: Azul/Rojo/Verde 24900

# Mundo del Bebé
## Accesorios
> Todo lo que necesita el recién llegado.
Tetero anticólicos | Nubebé | baby-bottle | 250 ml 28900
Bañera para bebé | Nubebé | bathtub | 89900
Sonajero de animales | Pequelab | hatching-chick | 22900
Carro musical de arrastre | Pequelab | carousel-horse | 64900

# Deportes
## Máquinas Deportivas
### Caminadoras
> Entrena en casa, llueva o haga sol.
Caminadora eléctrica plegable | Trocheralta | treadmill | 2199900
### Multifuerza
> Entrena en casa, llueva o haga sol.
Mancuernas recubiertas | Trocheralta | dumbbell | Peso: 2 kg 39900, 5 kg 89900
## Deporte sobre Ruedas
### Bicicletas
> Armada, ajustada y lista para la ciclovía.
Bicicleta todoterreno rin 29 | Rodantix | bicycle | Color: Rojo/Azul/Negro 1099900
Bicicleta infantil rin 16 | Rodantix | bicycle#d53f8c | 399900
### Patines
> Con ruedas suaves y freno seguro.
Patines semiprofesionales ajustables | Rodantix | roller-skate | Talla: 31-34/35-38/39-42 189900
### Patinetas
> Para la calle o el parque.
Patineta de madera | Rodantix | skateboard | 119900
Patineta plegable para niños | Rodantix | kick-scooter | 149900
## Artículos Deportivos
> Para el partido del domingo.
Balón de fútbol número 5 | Trocheralta | soccer-ball | 59900
Balón de baloncesto | Trocheralta | basketball | 64900
Guantes de boxeo | Trocheralta | boxing-glove | 99900
Carpa para 4 personas | Trocheralta | tent | 229900

# Marroquinería
## Accesorios
> Para el colegio, la oficina y el viaje.
Morral escolar | Cuerovera | backpack | Color: Rosado/Azul/Negro 89900
Maleta de viaje mediana | Cuerovera | luggage | Color: Azul/Vinotinto/Negro 249900
Maletín ejecutivo | Cuerovera | briefcase | 159900
Bolso de mano | Cuerovera | clutch-bag | Color: Rosado/Café/Negro 79900
Monedero | Cuerovera | purse | 24900
`;
