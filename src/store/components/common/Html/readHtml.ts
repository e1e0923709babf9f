import { linkAddress, pictureAddress } from './addresses';
import {
  breakOf,
  endedBy,
  endedByEndOf,
  type Ending,
  isEmpty,
  type Look,
  lookOf,
} from './elements';
import { type Attributes, readTokens } from './readTokens';
import { tidy } from './tidy';
import type { Block, ListBlock, TableBlock } from './types';
import { writeParagraphs } from './writeParagraphs';

/** An element that is open, or the page itself. */
interface Frame {
  name: string;
  look: Look;
  /** Where its content stands. */
  blocks: Block[];
  /** How deep it lies in cells and items. */
  depth: number;
  list?: ListBlock;
  table?: TableBlock;
}

interface Reading {
  /** The address of the web page that the text was written for. */
  page: string;
  /** Begins with a big letter, whatever the author typed. */
  isSentence?: boolean;
}

/**
 * The most that is read of a text, in letters, so that a phone draws it without a pause. Blocks and tags count as
 * several.
 */
const most = 100_000;
const costOfThing = 50;
const costOfTag = 10;
const deepest = 5;
const mostOpen = 40;

/** In points. Smaller pictures aren't meant to be seen: they only count visits. */
const leastPicture = 3;

/**
 * What an HTML text shows, as blocks that a phone can draw itself. Nothing of it is run, and only pictures are loaded
 * from elsewhere. It takes any text.
 */
export function readHtml(html: string, { page, isSentence }: Reading): Block[] {
  const root: Frame = { name: '', look: {}, blocks: [], depth: 0 };
  const open = [root];
  const paragraphs = writeParagraphs(isSentence);
  let cost = 0;

  const top = () => open.at(-1)!;
  const look = (): Look => Object.assign({}, ...open.map((frame) => frame.look));
  /** Where the next block goes: between the items of a list, into the item before. */
  const place = ({ list, blocks } = top()) => list?.items.at(-1) ?? blocks;
  const put = (block: Block) => {
    place().push(block);
    cost += costOfThing;
  };

  const write = (typed: string) => {
    const { letters, isNewPiece } = paragraphs.write(typed, look());
    cost += letters + (isNewPiece ? costOfThing : 0);
  };

  function endText() {
    const pieces = paragraphs.end();
    if (!pieces.length) return;
    const { level, isCentred } = look();
    put({ kind: 'text', pieces, level, isCentred });
  }

  const end = (kind: ReturnType<typeof breakOf>) => {
    if (kind === 'block') endText();
    else if (kind) paragraphs.breakLine();
  };

  function close({ ends, within }: Ending) {
    const index = open.findLastIndex(({ name }) => ends.has(name) || within.has(name));
    const found = open[index];
    if (!found || !ends.has(found.name)) return;
    if (!breakOf(found.name, found.look)) {
      // Elements within a line, such as `<b>`, may end in any order.
      open.splice(index, 1);
      return;
    }
    const breaks = open.slice(index).map(({ name, look }) => breakOf(name, look));
    end(breaks.includes('block') ? 'block' : 'line');
    open.length = index;
  }

  function begin(name: string, attributes: Attributes) {
    const ended = endedBy(name);
    if (ended) close(ended);
    if (name === 'br') paragraphs.breakLine(2);
    if (name === 'hr') {
      endText();
      put({ kind: 'line' });
    }
    if (name === 'img') putPicture(attributes);
    if (isEmpty(name) || open.length > mostOpen) return;

    const own = lookOf(name, attributes);
    if (name === 'a') own.link = linkAddress(attributes.get('href'), page);
    end(breakOf(name, own));
    const frame = { ...top(), name, look: own };
    enter(frame, attributes);
    open.push(frame);
  }

  /** Lists and tables gather what stands in their items and cells. */
  function enter(frame: Frame, attributes: Attributes) {
    const { name, table, depth } = frame;
    const within = { blocks: [], list: undefined, table: undefined, depth: depth + 1 };
    const isTooDeep = depth === deepest;
    if (name === 'ul' || name === 'ol') {
      const start = name === 'ol' ? Number.parseInt(attributes.get('start') ?? '') || 1 : undefined;
      Object.assign(frame, { blocks: place(), list: { kind: 'list', start, items: [] } });
    } else if (name === 'table') {
      const empty: TableBlock = { kind: 'table', rows: [] };
      Object.assign(frame, { blocks: place(), list: undefined, table: empty });
    } else if (name === 'li' && !isTooDeep) {
      const last = frame.blocks.at(-1);
      const list = frame.list ?? (last?.kind === 'list' ? last : { kind: 'list', items: [] });
      if (list !== last && !list.items.length) frame.blocks.push(list);
      Object.assign(frame, within);
      list.items.push(frame.blocks);
      cost += costOfThing;
    } else if (table && name === 'tr') {
      if (!table.rows.length) frame.blocks.push(table);
      table.rows.push([]);
      cost += costOfThing;
    } else if (table?.rows.length && (name === 'td' || name === 'th') && !isTooDeep) {
      Object.assign(frame, within);
      table.rows.at(-1)!.push({
        blocks: frame.blocks,
        isHeader: name === 'th',
        columns: spanOf(attributes.get('colspan')),
        rows: spanOf(attributes.get('rowspan')),
      });
      cost += costOfThing;
    }
  }

  function putPicture(attributes: Attributes) {
    const { isHidden, link, isCentred } = look();
    const [firstOfSet] = attributes.get('srcset')?.trim().split(/,?\s/) ?? [];
    const src = pictureAddress(attributes.get('src') || firstOfSet, page);
    const width = sizeOf('width', attributes);
    const height = sizeOf('height', attributes);
    if (isHidden || !src || Math.min(width ?? Infinity, height ?? Infinity) < leastPicture) return;
    endText();
    put({ kind: 'picture', src, alt: attributes.get('alt') ?? '', width, height, link, isCentred });
  }

  for (const token of readTokens(html)) {
    if (token.kind === 'text') write(token.text);
    else if (token.kind === 'open') begin(token.name, token.attributes);
    else close(endedByEndOf(token.name));
    if (token.kind !== 'text') cost += costOfTag;
    if (cost > most) break;
  }
  endText();
  return tidy(root.blocks);
}

/** How many rows or columns a cell takes; a table that fits a phone has few. */
const spanOf = (text = '') => Math.min(Math.max(Number.parseInt(text) || 1, 1), 20);

/** In points. A share of the width is ignored: it was meant for a page wider than a phone. */
function sizeOf(side: 'width' | 'height', attributes: Attributes): number | undefined {
  const styled = new RegExp(`(?:^|[;\\s])${side}:\\s*([\\d.]+)px`, 'i').exec(
    attributes.get('style') ?? '',
  )?.[1];
  const size = styled ?? /^\s*([\d.]+)\s*(?:px)?\s*$/i.exec(attributes.get(side) ?? '')?.[1];
  return Number(size) || undefined;
}
