import type { Answer } from './openPhone';
import { type Kind, oddValues, type Path, type Place, placesIn, put } from './places';

/** A field of an answer that holds what nobody expects there. */
interface Spoil extends Place {
  /** The name of the request. */
  request: string;
  kind: Kind;
}

/** One that has its place in a drawing. */
export interface PlacedSpoil extends Spoil {
  path: Path;
}

export const spoilsOf = (answers: Answer[]): Spoil[] =>
  answers.flatMap(({ name: request, body }) =>
    placesIn(body).flatMap((place) =>
      (Object.keys(oddValues) as Kind[]).map((kind) => ({ ...place, request, kind })),
    ),
  );

/** What is spoiled may cost the part that it is for: without it there is no answer, or it has the form of another. */
export const mayFail = ({ isInEntry, isVital, kind }: Spoil): boolean =>
  isVital || (!isInEntry && kind !== 'null');

export const spoil = ({ name, body }: Answer, spoils: PlacedSpoil[]): unknown =>
  spoils
    .filter(({ request }) => request === name)
    .reduce((spoilt, { path, kind }) => put(spoilt, path, oddValues[kind]), body);

export const describe = ({ request, path, kind }: PlacedSpoil): string =>
  `${request}, ${path.join('.')}: ${kind}`;

/** As few drawings as show all of these, none of which hides another one. */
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

/** So many fields of one record are spoiled at once where no list can go without that record. */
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
