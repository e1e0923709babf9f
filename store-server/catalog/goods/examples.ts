/** Goods for cases that are rare among the others; `arrangeExample` says what is special about them. */
export const examples = `
# Moda
## Mujer
> Ligera, con capucha y costuras selladas.
Chaqueta impermeable para mujer | Lunatela | coat | Talla: S/M 129900, L/XL 139900; Color: Azul/Rojo/Verde
## Hombre
> De tela gruesa que no se deforma.
Pantalón de trabajo para hombre | Telarena | jeans | Cintura: 30/32/34 89900; Largo: 30/32

# Supermercado
## Frutas y Verduras
### Frutas
> Escogida a mano en las plazas de la región.
Papaya maradol | | avocado#f08a3c | Peso: Libra 2450, Kilogramo 4900, Unidad 8900

# Hogar y Lencería (hogar)
## Cocina y Mesa
> Utensilios que duran y se lucen.
Cafetera italiana 6 tazas | Ollaria | teapot | 84900
Tetera esmaltada 2 litros | Ollaria | kettle | 69900
Termo de acero 500 ml | Ollaria | bottle | Color: #1d4ed8/#d32f2f/#f2c230 54900
`;
