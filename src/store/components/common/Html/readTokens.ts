import { decodeCharacters } from './decodeCharacters';

export type Attributes = Map<string, string>;

export type Token =
  | { kind: 'text'; text: string }
  | { kind: 'open'; name: string; attributes: Attributes }
  | { kind: 'close'; name: string };

/** Elements whose content is no HTML: it ends where their end stands, whatever it looks like. None of it is shown. */
const foreign = /^(?:script|style|iframe|textarea|title|noscript|noembed|noframes|xmp)$/;

const markup = /<(?=[a-z!?]|\/[^])/gi;
const comment = /<!--(?:-?>|[^]*?--!?>)/y;
const tagName = /<(\/?)([a-z][^\s/>]*)/iy;
/** The end of the tag, or its next attribute. */
const attribute =
  /[\s/]*(?:(>)|([^\s/>][^\s/>=]*)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|["']?([^\s>]*)))?)/y;

/**
 * The texts and tags of an HTML text, whatever it holds, as browsers read them. Each character is looked at a few
 * times at the most, however the text was made.
 */
export function* readTokens(html: string): Generator<Token> {
  let at = 0;
  while (at < html.length) {
    markup.lastIndex = at;
    const start = markup.exec(html)?.index ?? html.length;
    if (start > at) yield { kind: 'text', text: decodeCharacters(html.slice(at, start)) };
    at = start;
    if (at === html.length) return;

    const [, slash, typedName] = matchAt(tagName, html, at) ?? [];
    if (typedName === undefined) {
      at = endOfRemark(html, at);
      continue;
    }
    at = tagName.lastIndex;
    const attributes: Attributes = new Map();
    for (;;) {
      const found = matchAt(attribute, html, at);
      // The text ends within this tag, which is left out.
      if (!found) return;
      at = attribute.lastIndex;
      const [, end, key = '', ...values] = found;
      if (end) break;
      const value = values.find((each) => each !== undefined) ?? '';
      if (!attributes.has(key.toLowerCase()))
        attributes.set(key.toLowerCase(), decodeCharacters(value, true));
    }
    const name = typedName.toLowerCase();
    if (slash) {
      yield { kind: 'close', name };
    } else if (foreign.test(name)) {
      const end = new RegExp(`</${name}[\\s/>]`, 'gi');
      end.lastIndex = at;
      at = end.exec(html)?.index ?? html.length;
    } else {
      yield { kind: 'open', name, attributes };
    }
  }
}

function matchAt(pattern: RegExp, text: string, at: number) {
  pattern.lastIndex = at;
  return pattern.exec(text);
}

/** Where a comment ends, or a mark that some programs leave for themselves, such as `<![endif]>`. */
function endOfRemark(html: string, at: number): number {
  if (html.startsWith('<!--', at)) {
    return matchAt(comment, html, at) ? comment.lastIndex : html.length;
  }
  const end = html.indexOf('>', at);
  return end < 0 ? html.length : end + 1;
}
