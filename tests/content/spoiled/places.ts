/** The way to a value in an answer: names of fields, and places in lists. */
export type Path = (string | number)[];

/** What a field can hold that nobody expects there. Null stands for a missing field too: both are read alike. */
export const oddValues = { null: null, text: 'x', number: 7, list: ['x'] } as const;
export type Kind = keyof typeof oddValues;

export interface Place {
  /** One for each entry of a list that has it, but for the first entry, which stays sound. */
  paths: Path[];
  /** Whether it lies in an entry of a list that has others. */
  isInEntry: boolean;
  /** Whether without it there is no answer. */
  isVital: boolean;
}

/** Fields without which an answer says nothing, unless they are in the entry of a list. */
const vital = ['data', 'result', 'status', 'code', 'list', 'orderId', 'items', 'addresses'];

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The fields of an answer. A field that several entries of a list have is one place. */
export function placesIn(body: unknown): Place[] {
  const places = new Map<string, Place>();
  const note = (path: Path, isInEntry: boolean, isVital: boolean) => {
    const form = path.map((key) => (typeof key === 'number' ? '*' : key)).join('.');
    const known = places.get(form);
    if (known) known.paths.push(path);
    else places.set(form, { paths: [path], isInEntry, isVital });
  };
  const walk = (value: unknown, path: Path, isInEntry: boolean, isVital: boolean) => {
    if (Array.isArray(value)) {
      const hasOthers = value.length > 1;
      const spoilt = isInEntry || !hasOthers ? value : value.slice(1);
      const first = value.length - spoilt.length;
      spoilt.forEach((entry, place) =>
        walk(entry, [...path, first + place], isInEntry || hasOthers, false),
      );
    }
    if (!isRecord(value)) return;
    for (const [name, field] of Object.entries(value)) {
      const own = [...path, name];
      const holdsAll = isVital && (vital.includes(name) || String(path) === 'data');
      note(own, isInEntry, holdsAll);
      walk(field, own, isInEntry, holdsAll);
    }
  };
  walk(body, [], false, true);
  return [...places.values()];
}

/** A copy with another value in that place. */
export function put(value: any, [key, ...rest]: Path, other: unknown): any {
  const copy = Array.isArray(value) ? [...value] : { ...value };
  copy[key!] = rest.length ? put(copy[key!], rest, other) : other;
  return copy;
}

/** A copy whose lists have fewer entries. Those within entries stay whole. */
export function cutLists(value: unknown, entries: number): unknown {
  if (Array.isArray(value)) {
    return value.length === 1 ? [cutLists(value[0], entries)] : value.slice(0, entries);
  }
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, cutLists(field, entries)]),
  );
}
