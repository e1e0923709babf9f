/**
 * Holds the price list of the pharmacy department as text in the line format that readGoods
 * parses. The remark under "Cuidado de la Salud" ends the description of each good below it,
 * unless a `###` section has its own, as "Equipos Médicos" has; "Cuidado de la Herida" has none,
 * so the medicine warning applies there again. Each size makes a product: "10 tabletas 1990, 100
 * tabletas 14900" gives two, the first with one bigger size. A comma with a space parts two
 * prices, so it can't stand inside a size. Slugs come from family, brand and size, so rewording a
 * line changes the slug by which kits find a product.
 */
export const pharmacy = `
# Medicamentos
## Cuidado de la Salud
> Es un medicamento. No exceder su consumo. Leer indicaciones y contraindicaciones. Si los síntomas persisten, consultar al médico.
### Dolor
Acetaminofén 500 mg | Farmavela | packet pill | 10 tabletas 1990, 100 tabletas 14900
Acetaminofén 500 mg con cafeína 65 mg | Farmavela | packet#c53030 pill | 16 tabletas 9900
Ibuprofeno 400 mg | Quimbara | packet#dd6b20 pill | 50 tabletas 18900
Naproxeno 250 mg | Quimbara | packet#2b6cb0 pill | 10 tabletas 5490
Diclofenaco gel 1 % | Quimbara | tube flexed-biceps | 50 g 12900
Ácido acetilsalicílico 100 mg | Salvira | packet anatomical-heart | 30 tabletas 6900
Acetaminofén jarabe infantil | Farmavela | bottle#e5487f teddy-bear | 90 ml 8900
Parches térmicos para el dolor muscular | Salvira | packet fire | 2 un 12900
Crema mentolada para masajes | Salvira | jar herb | 60 g 9900
Ibuprofeno suspensión infantil | Quimbara | bottle#f28c1c balloon | 120 ml 11900
Metocarbamol 750 mg | Quimbara | packet#2f855a flexed-biceps | 20 tabletas 12900
### Salud Digestiva
Sales de rehidratación oral | Hidraló | packet droplet | 4 sobres 9900
Suero oral con sabor a coco | Hidraló | bottle coconut | 500 ml 9490
Suero oral con sabor a manzana | Hidraló | bottle#c62828 red-apple | 500 ml 9490
Hidróxido de aluminio y magnesio | Quimbara | bottle cloud | 150 ml 10900, 360 ml 18900
Omeprazol 20 mg | Farmavela | packet#7b1fa2 pill | 14 cápsulas 6900
Loperamida 2 mg | Farmavela | packet#0f766e pill | 6 tabletas 3900
Sal de frutas | Salvira | packet bubbles | 12 sobres 15900
Simeticona 125 mg | Salvira | packet balloon | 20 cápsulas 22900
Bisacodilo 5 mg | Quimbara | packet#d69e2e pill | 20 tabletas 7900
Probióticos en sobres | Vitalumbre | packet microbe | 7 sobres 28900
Fibra de psyllium | Vitalumbre | tin sheaf-of-rice | 300 g 34900
### Gripa y Tos
Antigripal día | Salvira | packet sun | 12 tabletas 11900
Antigripal noche con limón | Salvira | packet#1e3a8a crescent-moon | 6 sobres 12900
Loratadina 10 mg | Farmavela | packet blossom | 10 tabletas 2990
Jarabe para la tos con miel | Salvira | bottle honey-pot | 120 ml 18900
Pastillas de miel y limón para la garganta | Salvira | packet#d69e2e lemon | 12 un 6900
Solución salina nasal | Quimbara | spray droplet | 60 ml 16900
### Suplementos Nutricionales
Multivitamínico para adultos | Vitalumbre | jar pill | 60 tabletas 42900
Vitamina C 500 mg masticable | Vitalumbre | jar tangerine | 100 tabletas 24900
Colágeno hidrolizado | Vitalumbre | tin bone | 300 g 69900
Omega 3 | Vitalumbre | jar fish#1565c0 | 60 cápsulas 49900
Magnesio 400 mg | Vitalumbre | jar#2f855a high-voltage | 60 cápsulas 38900
Proteína de suero sabor a vainilla | Vitalumbre | jug flexed-biceps | 907 g 129900
Proteína de suero sabor a chocolate | Vitalumbre | jug#6b3410 flexed-biceps | 907 g 129900
Alimento nutricional para adulto mayor | Vitalumbre | tin#1e88e5 glass-of-milk | 400 g 62900, 900 g 119900
Calcio con vitamina D | Vitalumbre | jar#90a4ae bone | 60 tabletas 32900
Vitaminas en gomitas para niños | Vitalumbre | jar#e5487f teddy-bear | 60 un 39900
Melatonina 3 mg | Vitalumbre | jar#4c51bf crescent-moon | 30 tabletas 34900
### Equipos Médicos
> Aparatos sencillos y confiables para cuidarte en casa.
Tensiómetro digital de brazo | Pulsalia | box anatomical-heart | 149900
Tensiómetro digital de muñeca | Pulsalia | box watch | 119900
Termómetro digital | Pulsalia | thermometer | 14900
Termómetro infrarrojo sin contacto | Pulsalia | box#0f766e thermometer | 89900
Glucómetro con 25 tirillas | Pulsalia | box drop-of-blood | 89900
Tirillas para glucómetro | Pulsalia | packet#c53030 drop-of-blood | 50 un 94900
Oxímetro de pulso | Pulsalia | packet lungs | 59900
Nebulizador de compresor | Pulsalia | box#0ea5e9 lungs | 169900
Muleta de aluminio graduable | Pulsalia | crutch | 79900
Silla de ruedas plegable | Pulsalia | manual-wheelchair | 589900
Bastón antideslizante | Pulsalia | white-cane | 49900
Fonendoscopio | Pulsalia | stethoscope | 84900
### Cuidado de la Piel
> Alivia, repara y protege.
Crema hidratante para piel seca | Pielora | bottle droplet | 400 ml 49900
Crema antimicótica de clotrimazol 1 % | Quimbara | tube foot | 40 g 7900
Bloqueador solar FPS 50 | Pielora | tube#f59e0b sun | 120 g 62900
Gel de sábila | Pielora | tube#2f855a cactus | 200 g 18900
Óxido de zinc ungüento | Quimbara | jar shield | 50 g 8900
Repelente de insectos | Pielora | spray#43a047 mosquito | 120 ml 19900
Loción de calamina | Quimbara | bottle#f48fb1 blossom | 120 ml 12900
Vaselina pura | Pielora | jar lotus | 100 g 7900
Crema de manos con urea al 10 % | Pielora | tube gloves | 75 g 24900
Jabón dermatológico de avena | Pielora | packet#d9b380 soap | 100 g 14900
Crema para cicatrices | Pielora | tube sparkles | 30 g 42900
Protector labial | Pielora | stick kiss-mark | 4 g 9900
### Cuidado de la Herida
Curas adhesivas | Salvira | packet adhesive-bandage | 100 un 16900
Alcohol antiséptico | Salvira | bottle#2563eb shield | 700 ml 8490
Gasa estéril | Salvira | packet#90a4ae cloud | 10 un 6900
Botiquín de primeros auxilios | Salvira | toolbox | 59900
### Salud Sexual
Preservativos lubricados | Quimbara | packet#1f2937 shield | 3 un 7900
Prueba de embarazo | Quimbara | packet#f48fb1 baby | 9900

## Dermocosméticos
> Probado bajo control dermatológico.
Agua micelar para piel sensible | Dermalíe | bottle#f48fb1 droplet | 250 ml 69900, 500 ml 104900
Sérum con vitamina C | Dermalíe | bottle#f59e0b tangerine | 30 ml 139900
Sérum con ácido hialurónico | Dermalíe | bottle bubbles | 30 ml 129900
Gel limpiador para piel grasa | Dermalíe | tube#2f855a bubbles | 200 ml 84900
Crema hidratante con ceramidas | Dermalíe | jar snowflake | 340 g 98900
Protector solar con color FPS 50+ | Dermalíe | tube#c98a5a sun | 50 ml 119900
Protector solar toque seco FPS 50+ | Dermalíe | tube sun | 50 ml 112900
Contorno de ojos con cafeína | Dermalíe | tube eye | 15 ml 94900
Crema antiedad con retinol | Dermalíe | jar#4c51bf crescent-moon | 50 ml 164900
Tónico exfoliante con ácido glicólico | Dermalíe | bottle#e0a04a sparkles | 200 ml 89900
Bruma de agua termal | Dermalíe | can#7fb7d9 water-wave | 150 ml 59900

## Medicamentos Formulados
> Medicamento de venta con fórmula médica. El domiciliario la recoge al entregar el pedido.
Losartán 50 mg | Farmavela | packet anatomical-heart | 30 tabletas 8900
Amlodipino 5 mg | Farmavela | packet#2b6cb0 anatomical-heart | 30 tabletas 7900
Atorvastatina 20 mg | Farmavela | packet#7b1fa2 shield | 30 tabletas 14900
Metformina 850 mg | Quimbara | packet#2f855a pill | 30 tabletas 9900
Levotiroxina 50 mcg | Quimbara | packet#c53030 butterfly | 50 tabletas 16900
Enalapril 20 mg | Quimbara | packet#0f766e anatomical-heart | 20 tabletas 5900
Esomeprazol 40 mg | Farmavela | packet#6b46c1 pill | 14 tabletas 24900
Amoxicilina 500 mg | Farmavela | packet#dd6b20 microbe | 50 cápsulas 24900
Azitromicina 500 mg | Salvira | packet#c53030 microbe | 3 tabletas 9900
Salbutamol inhalador | Salvira | packet#3182ce lungs | 200 dosis 18900
Montelukast 10 mg | Salvira | packet#d69e2e lungs | 30 tabletas 29900
Sertralina 50 mg | Quimbara | packet brain | 30 tabletas 22900
`;
