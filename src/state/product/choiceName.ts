/** Colours as people call them. */
const names: Record<string, string> = {
  Negro: '#1c1c1e',
  Gris: '#808080',
  Blanco: '#ffffff',
  Beige: '#ead9b8',
  Café: '#7a4a2b',
  Rojo: '#d92020',
  Vinotinto: '#6d1a36',
  Naranja: '#f58220',
  Amarillo: '#f7cf1d',
  Verde: '#2e9b4f',
  'Verde claro': '#a5dc8f',
  Turquesa: '#30c5bd',
  'Azul claro': '#8ec9f0',
  Azul: '#1f5fd0',
  'Azul oscuro': '#142a63',
  Morado: '#7b3fc4',
  Rosado: '#f28cb4',
};

const hexColour = /^#(?:[\da-f]{3}|[\da-f]{6})$/i;

export const isColour = (value: string): boolean => hexColour.test(value);

/** What to call something that the customer can choose, such as "M" or "#1d4ed8". */
export const choiceName = (value: string): string => (isColour(value) ? nameColour(value) : value);

/** The nearest colour that has a name. */
function nameColour(colour: string): string {
  const distances = Object.entries(names).map(
    ([name, known]) => [name, distance(lightOf(colour), lightOf(known))] as const,
  );
  return distances.reduce((nearest, other) => (other[1] < nearest[1] ? other : nearest))[0];
}

type Light = [red: number, green: number, blue: number];

function lightOf(colour: string): Light {
  const digits = colour.length === 4 ? colour.replace(/[^#]/g, '$&$&') : colour;
  return [1, 3, 5].map((at) => parseInt(digits.slice(at, at + 2), 16)) as Light;
}

/** The eye tells greens best, and blues better the less red there is. */
function distance([red, green, blue]: Light, [otherRed, otherGreen, otherBlue]: Light): number {
  const redness = (red + otherRed) / 512;
  return (
    (2 + redness) * (red - otherRed) ** 2 +
    4 * (green - otherGreen) ** 2 +
    (3 - redness) * (blue - otherBlue) ** 2
  );
}
