import municipalities from './municipalities.json';

const expressCentres = [
  municipalities['Bogotá, D.C.']['Bogotá, D.C.'],
  municipalities.Antioquia['Medellín'],
  municipalities['Valle Del Cauca'].Cali,
  municipalities['Atlántico'].Barranquilla,
  municipalities['Bolívar']['Cartagena De Indias'],
  municipalities.Santander.Bucaramanga,
];
const expressKilometres = 5;
const kilometresPerDegree = 111;

/**
 * Whether a store delivers to a point: the main one everywhere, the express store near the centres of the big cities
 * alone.
 */
export function deliversTo(longitude: number, latitude: number, salesChannel: string): boolean {
  if (salesChannel !== '5') return true;
  return expressCentres.some(([, north, east]) => {
    const degrees = Math.hypot(Number(north) - latitude, Number(east) - longitude);
    return degrees * kilometresPerDegree < expressKilometres;
  });
}
