/**
 * Holds the price list of appliances and electronics as text for readGoods. No `##` here has a
 * remark, so each `###` needs its own `>` line; without it, descriptions would end in "undefined".
 * Most lines have a bare price and make one product without a size, while "4 un 12900, 12 un
 * 29900" makes two. "Color: Gris/Negro/Azul 189900" makes one product with three SKUs at that
 * price, and the colour joins the picture's name but not the product's. A fifth cell, as on the
 * first laptop, replaces the slug made from the name; it suits lines with one product, since
 * several would share it.
 */
export const technology = `
# Electrodomésticos y Tecnología
## Electro Hogar
### Lavadoras
> Lava más con menos agua. Un año de garantía en todo el país.
Lavadora digital 19 kg con lavado por burbujas y centrifugado silencioso | Orquilán | washer#cfd4d8 | 1749900
Lavadora secadora carga frontal 12 kg | Orquilán | washer#5b6470 | 2899900
Lavadora semiautomática 8 kg | Hogarix | washer#f1f3f5 | 649900
### Neveras
> Frío parejo y bajo consumo de energía. Un año de garantía en todo el país.
Nevera no frost 300 litros con dispensador de agua | Orquilán | fridge#b8bec4 | 1999900
Nevecón no frost 520 litros puerta francesa con fábrica de hielo | Orquilán | fridge#4a5158 | 5499900
Nevera frost 220 litros | Hogarix | fridge#eef1f3 | 1149900
Minibar 90 litros | Hogarix | fridge#b91c1c | 599900
### Estufas y Empotrables
> Encendido eléctrico y quemadores de buena llama.
Estufa de piso a gas 4 puestos con horno | Hogarix | stove#d0d5d9 | 1099900
Estufa de mesa a gas 2 puestos | Hogarix | stove#4a5158 | 189900
### Aires Acondicionados
> Para dormir fresco en tierra caliente.
Aire acondicionado inverter 12.000 BTU | Orquilán | aircon | 1899900
Ventilador de pedestal 3 en 1 | Hogarix | fan | 179900
Ventilador de torre con control remoto | Batiluna | fan#1f2937 | 289900
### Freidoras
> Crocante con muy poco aceite.
Freidora de aire digital 5 litros | Batiluna | fryer | 399900
Freidora de aire 3,5 litros | Hogarix | fryer#b91c1c | 249900
### Pequeños Electrodomésticos
> Ayuda que se nota en la cocina y en la casa.
Licuadora 10 velocidades con vaso de vidrio | Batiluna | blender | 219900
Licuadora personal con dos vasos | Hogarix | blender#d53f8c | 129900
Horno microondas 20 litros | Orquilán | microwave | 389900
Olla arrocera 1,8 litros | Hogarix | pot#e9ecef | 129900
Cafetera de goteo 12 tazas | Batiluna | kettle#1f2937 | 149900
Hervidor eléctrico 1,7 litros | Batiluna | kettle#b8bec4 | 99900
Plancha a vapor antiadherente | Hogarix | iron | 89900
Sanduchera antiadherente | Hogarix | box sandwich | 84900
Secador de pelo iónico | Batiluna | box#d53f8c hair-pick | 119900
Aspiradora vertical inalámbrica | Batiluna | box broom | 459900

## TV, Audio y Video
### Televisores
> Imagen nítida y tus aplicaciones favoritas a un botón. Un año de garantía en todo el país.
Televisor LED 32 pulgadas HD Smart TV | Lumivento | tv sunrise | 649900
Televisor LED 43 pulgadas Full HD Smart TV | Lumivento | tv sunrise-over-mountains | 1099900
Televisor LED 50 pulgadas 4K UHD Smart TV | Voltandina | tv night-with-stars | 1499900
Televisor QLED 55 pulgadas 4K UHD Smart TV con control por voz y sonido envolvente | Voltandina | tv bridge-at-night | 2199900
Televisor QLED 65 pulgadas 4K UHD Smart TV | Voltandina | tv sunset | 3299900
Televisor OLED 77 pulgadas 4K UHD Smart TV | Voltandina | tv milky-way | 12999900
### Equipos de Audio
> Sonido potente y conexión sin cables.
Audífonos inalámbricos de diadema | Lumivento | headphone | Color: Gris/Negro/Azul 189900
Barra de sonido 2.1 con subwoofer inalámbrico | Voltandina | soundbar | 549900
Parlante portátil resistente al agua | Lumivento | speaker#0ea5e9 | 159900
Torre de sonido con luces 300 W | Voltandina | speaker#1f2937 | 899900
Radio de mesa AM/FM | Lumivento | radio | 79900
Micrófono de karaoke | Lumivento | microphone | 69900
### Accesorios TV, Audio y Video
> Lo que faltaba para conectarlo todo.
Cable HDMI de alta velocidad 2 metros | Lumivento | packet electric-plug | 29900
Pilas alcalinas AA | Voltandina | packet battery | 4 un 12900, 12 un 29900
Control remoto universal | Lumivento | packet television | 34900

## Comunicaciones
### Celulares
> Libre para cualquier operador.
Celular 128 GB 6 GB RAM cámara de 50 MP | Orbitela | phone | Color: Negro/Azul 699900
Celular 256 GB 8 GB RAM 5G cámara de 108 MP | Orbitela | phone#6d28d9 | Color: Morado/Negro 1399900
Celular 64 GB 4 GB RAM batería de 5.000 mAh | Nivorán | phone#0369a1 | 429900
Celular de teclas con radio y linterna | Nivorán | phone#3f4a54 | 89900
Reloj inteligente con monitor de ritmo cardíaco | Orbitela | watch | 249900
Cargador de pared USB-C 25 W | Orbitela | packet#6d28d9 electric-plug | 49900
Batería externa 10.000 mAh | Nivorán | packet#0369a1 battery | 79900

## Accesorios de Informática
### Computadores
> Listo para el trabajo, el estudio y la casa. Un año de garantía en todo el país.
Computador portátil 14 pulgadas procesador de dos núcleos 256 GB SSD 8 GB RAM | Nivorán | laptop | 1299900 | computador-portatil-hp-14-pulgadas-intel-celeron-n4500-256gb-ssd--8gb-ram-hp-240-g9-1002297905
Computador portátil 15,6 pulgadas 512 GB SSD 16 GB RAM | Nivorán | laptop#4a5158 | 2399900
Computador todo en uno 24 pulgadas | Orquilán | desktop-computer | 2699900
Tableta 10 pulgadas 128 GB | Orbitela | tablet cityscape | 799900
Teclado y mouse inalámbricos | Nivorán | keyboard | 89900
Mouse inalámbrico silencioso | Nivorán | computer-mouse | 39900
### Impresoras y Suministros
> Imprime, copia y escanea sin enredos.
Impresora multifuncional con tanque de tinta | Orquilán | printer | 849900
Resma de papel carta | Doña Norva | packet page-facing-up | 500 hojas 19900
### Consolas y Videojuegos
> Para jugar solo o en familia.
Control inalámbrico para videojuegos | Voltandina | video-game | 229900
Consola retro con 200 juegos | Voltandina | joystick | 189900
`;
