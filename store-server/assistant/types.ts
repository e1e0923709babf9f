import type { Product } from '../catalog/types';

/** What was said, with the marks that an app reads. */
export interface Line {
  role: 'user' | 'assistant';
  message: string;
}

/** One way to answer her question. */
export interface Choice {
  name: string;
  /** What customers say who mean it, as `wordsOf` gives it. */
  words: string[];
  products: Product[];
}

/** What the assistant remembers of one customer. */
export interface Conversation {
  lines: Line[];
  /** The choices of her last question. */
  choices: Choice[];
}

export interface Reply {
  /** What she does meanwhile, as customers read it. */
  notes: string[];
  message: string;
  choices?: Choice[];
}
