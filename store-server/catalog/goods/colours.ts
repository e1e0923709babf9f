/** The colours that a customer can choose. */
const colours: Record<string, string> = {
  Azul: '#1d4ed8',
  Blanco: '#e9ecef',
  Café: '#7a4a2b',
  Gris: '#8a929a',
  Morado: '#7c3aed',
  Negro: '#23272b',
  Rojo: '#d32f2f',
  Rosado: '#ec6a9c',
  Verde: '#2e8b57',
  Vinotinto: '#7b1e3b',
};

/** The colour of a choice by its name. Some makers tell no name, but the colour itself. */
export const colourOf = (value: string): string | undefined =>
  value.startsWith('#') ? value : colours[value];
