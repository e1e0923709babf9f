import { decodeText } from '@/framework/utilities/decodeText';

type Params = Record<string, unknown> | undefined;

const nameKey = '?name=';

/** The name that an address gives its list; only the first key of the query counts. */
export function extractNameValue(path = ''): string | undefined {
  const start = path.indexOf(nameKey);
  if (start < 0) return undefined;
  return decodeText(path.slice(start + nameKey.length).split('&')[0]!);
}

/** The title of a list as its route tells it. Older links write blanks as "-" and "%" as "***". */
export function titleList(params: Params, path?: string): string {
  const { name, term, category, department, collection } = params ?? {};
  const title = String(
    name ||
      extractNameValue(path) ||
      term ||
      category ||
      department ||
      String(collection ?? '').split(',')[1] ||
      'Nuevos productos',
  );
  return (title.charAt(0).toUpperCase() + title.slice(1))
    .replaceAll('-', ' ')
    .replaceAll('***', '%');
}
