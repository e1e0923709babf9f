import type { Block, Cell, TableBlock } from './types';

/** The blocks without those that are empty, and with tables that a phone can lay out. */
export const tidy = (blocks: Block[]): Block[] =>
  blocks.flatMap((block): Block[] => {
    if (block.kind === 'list') {
      const items = block.items.map(tidy).filter((item) => item.length);
      return items.length ? [{ ...block, items }] : [];
    }
    return block.kind === 'table' ? tidyTable(block) : [block];
  });

function tidyTable({ rows }: TableBlock): Block[] {
  const laid = layRows(
    rows.map((row) => row.map((cell) => ({ ...cell, blocks: tidy(cell.blocks) }))),
  ).filter((row) => row.some(({ blocks }) => blocks.length));
  const width = Math.max(0, ...laid.map(widthOf));
  // A table of one column becomes plain blocks: it only served to place them.
  if (width < 2) return laid.flatMap((row) => row.flatMap(({ blocks }) => blocks));
  return [
    { kind: 'table', rows: laid.map((row) => [...row, ...emptyCells(width - widthOf(row))]) },
  ];
}

const widthOf = (row: Cell[]) => row.reduce((sum, { columns }) => sum + columns, 0);

const emptyCells = (columns: number): Cell[] =>
  columns > 0 ? [{ blocks: [], isHeader: false, columns, rows: 1 }] : [];

/** Each cell in its own row alone, with empty ones below those that take several. */
function layRows(rows: Cell[][]): Cell[][] {
  /** For how many more rows a cell from above takes each column. */
  const taken: number[] = [];
  return rows.map((row) => {
    const laid: Cell[] = [];
    let column = 0;
    const skipTaken = () => {
      for (; taken[column]! > 0; column += 1) {
        taken[column]! -= 1;
        laid.push(...emptyCells(1));
      }
    };
    for (const cell of row) {
      skipTaken();
      laid.push(cell);
      for (let left = cell.columns; left > 0; left -= 1, column += 1) taken[column] = cell.rows - 1;
    }
    skipTaken();
    return laid;
  });
}
