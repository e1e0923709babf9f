/** Something that customers plan, such as a breakfast, without naming a product. */
interface Occasion {
  /** The words by which the assistant recognises it. */
  heard: string;
  answer: string;
  /** What customers can choose from: the words that mean each, and the categories of its products. */
  choices: Record<string, { heard: string; categories: string[] }>;
}

export const occasions: Occasion[] = [
  {
    heard: 'desayuno desayunar',
    answer: '¡Qué rico! Te elegí algo de todo para empezar bien el día. ¿Qué se te antoja más?',
    choices: {
      'Algo dulce': { heard: 'dulce', categories: ['Cereales', 'Galletas'] },
      'Algo de sal': { heard: 'sal salado', categories: ['Arepas', 'Quesos', 'Huevos'] },
      'Algo para tomar': {
        heard: 'tomar beber bebida',
        categories: ['Café, Chocolate y Aromáticas', 'Lácteos'],
      },
    },
  },
  {
    heard: 'regalo regalar detalle cumpleaños',
    answer: '¡Qué lindo detalle! Aquí van unas ideas. ¿Para quién es?',
    choices: {
      'Para ella': {
        heard: 'ella mujer mama hermana esposa novia amiga abuela tia',
        categories: ['Mujer'],
      },
      'Para él': {
        heard: 'el hombre papa hermano esposo novio amigo abuelo tio',
        categories: ['Hombre'],
      },
      'Para un niño o una niña': {
        heard: 'niño niña hijo hija bebe sobrino sobrina nieto nieta',
        categories: ['Muñecas y Peluches', 'Vehículos y Pistas', 'Juegos de Mesa y Didácticos'],
      },
    },
  },
  {
    heard: 'mudo mudanza mudar trasteo apartamento casa',
    answer: '¡Felicitaciones por tu nuevo hogar! Esto suele hacer falta. ¿Por dónde empezamos?',
    choices: {
      'La cocina': {
        heard: 'cocina cocinar',
        categories: ['Cocina y Mesa', 'Pequeños Electrodomésticos'],
      },
      'El cuarto': {
        heard: 'cuarto habitacion dormitorio cama',
        categories: ['Dormitorio', 'Muebles y Organización'],
      },
      'El aseo': {
        heard: 'aseo limpiar limpieza',
        categories: ['Cuidado de Superficies', 'Papeles Desechables'],
      },
    },
  },
];
