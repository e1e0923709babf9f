/** Some words of a text that look alike. */
export interface Piece {
  text: string;
  isBold?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  isStruck?: boolean;
  /** The address that they lead to. */
  link?: string;
}

/** The styles that can tell two pieces of a text apart. */
export const styles = ['isBold', 'isItalic', 'isUnderlined', 'isStruck', 'link'] as const;

export interface TextBlock {
  kind: 'text';
  pieces: Piece[];
  /** The level of a heading: from 1, the title, to 6. */
  level?: number;
  isCentred?: boolean;
}

export interface PictureBlock {
  kind: 'picture';
  src: string;
  alt: string;
  width?: number;
  height?: number;
  link?: string;
  isCentred?: boolean;
}

export interface ListBlock {
  kind: 'list';
  /** The number of the first item; without it they have dots. */
  start?: number;
  items: Block[][];
}

export interface TableBlock {
  kind: 'table';
  rows: Cell[][];
}

export interface Cell {
  blocks: Block[];
  isHeader: boolean;
  /** How many columns and rows it takes. */
  columns: number;
  rows: number;
}

/** A part of the page that stands below the one before. */
export type Block = TextBlock | PictureBlock | ListBlock | TableBlock | { kind: 'line' };
