import type { Answer } from './openPhone';
import { type Kind, oddValues, type Path, type Place, placesIn, put } from './places';

/** A field of an answer that holds what nobody expects there. */
interface Spoil extends Place {
  /** The name of the request. */
  request: string;
  kind: Kind;
}

/** A spoiled field, with the one of its paths that is spoiled in a drawing. */
export interface PlacedSpoil extends Spoil {
  path: Path;
}

export const spoilsOf = (answers: Answer[]): Spoil[] =>
  answers.flatMap(({ name: request, body }) =>
    placesIn(body).flatMap((place) =>
      (Object.keys(oddValues) as Kind[]).map((kind) => ({ ...place, request, kind })),
    ),
  );

/**
 * Whether the part of the screen that uses this field may fail: without the field there is no answer, or the answer has
 * another form.
 */
export const mayFail = ({ isInEntry, isVital, kind }: Spoil): boolean =>
  isVital || (!isInEntry && kind !== 'null');

export const spoil = ({ name, body }: Answer, spoils: PlacedSpoil[]): unknown =>
  spoils
    .filter(({ request }) => request === name)
    .reduce((spoilt, { path, kind }) => put(spoilt, path, oddValues[kind]), body);

export const describe = ({ request, path, kind }: PlacedSpoil): string =>
  `${request}, ${path.join('.')}: ${kind}`;

/** Shares the spoiled fields out among as few drawings as possible, none of which hides another one. */
export function share(spoils: Spoil[]): PlacedSpoil[][] {
  const drawings: PlacedSpoil[][] = [];
  for (const one of spoils) {
    const place = (drawing: PlacedSpoil[]) => {
      const path = one.paths.find((path) => hasRoom(drawing, { ...one, path }));
      return !!path && drawing.push({ ...one, path }) > 0;
    };
    if (!drawings.some(place)) drawings.push([{ ...one, path: one.paths[0]! }]);
  }
  return drawings;
}

/**
 * How many fields of one record are spoiled in the same drawing. In the entry of a list it is only one, because the app
 * may leave the whole entry out.
 */
const together = 3;

function hasRoom(drawing: PlacedSpoil[], { request, path, isInEntry }: PlacedSpoil): boolean {
  const beside = drawing.filter((other) => other.request === request);
  const record = String(path.slice(0, -1));
  const inRecord = beside.filter((other) => String(other.path.slice(0, -1)) === record);
  return (
    inRecord.length < (isInEntry ? 1 : together) &&
    !beside.some((other) => isWithin(path, other.path) || isWithin(other.path, path))
  );
}

const isWithin = (path: Path, other: Path) => other.every((key, place) => path[place] === key);
