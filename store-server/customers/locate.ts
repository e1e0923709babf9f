import { slugOf } from '../catalog/slugOf';
import municipalities from './municipalities.json';

const isCapital = ({ code }: { code: string }) => code.endsWith('001');

/** The capitals of the departments come first: whoever names no department means them. */
const places = Object.entries(municipalities)
  .flatMap(([state, ofState]) =>
    Object.entries(ofState).map(([city, [code, latitude, longitude]]) => ({
      names: [slugOf(`${city}, ${state}`), slugOf(city)],
      state,
      code: String(code),
      latitude: Number(latitude),
      longitude: Number(longitude),
    })),
  )
  .sort((one, other) => Number(isCapital(other)) - Number(isCapital(one)));

/**
 * Where a street address lies: near the seat of its municipality, which may be named with its department.
 * Nothing for a municipality that doesn't exist, or a street without a number.
 */
export function locate(city: string, street: string) {
  const place = places.find(({ names }) => names.includes(slugOf(city)));
  const numbers = street.match(/\d+/g);
  if (!place || !numbers) return null;
  // Each number is some ten metres, so that different addresses lie apart.
  const [north = 0, east = 0] = numbers.map((digits) => Number(digits) % 200);
  const coordinates = [place.longitude + east / 10_000, place.latitude + north / 10_000];
  return {
    status: 'OK',
    geoCoordinates: coordinates.map((degrees) => Number(degrees.toFixed(4))),
    neighborhood: 'Centro',
    postalCode: place.code,
    codeDane: place.code,
    state: place.state,
    dirtrad: street.trim().replace(/\s+/g, ' ').toUpperCase(),
  };
}
