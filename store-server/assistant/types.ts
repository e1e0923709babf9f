import type { Product } from '../catalog/types';

/** What was said, with the marks that an app reads. */
export interface Line {
  role: 'user' | 'assistant';
  message: string;
}

/** One of the answers that a question of the assistant offers. */
export interface Choice {
  name: string;
  /** The words by which it is recognised, as `wordsOf` gives them. */
  words: string[];
  products: Product[];
}

/** What the assistant remembers of one customer. */
export interface Conversation {
  lines: Line[];
  /** The choices of the assistant's last question. */
  choices: Choice[];
}

export interface Reply {
  /** What the assistant is doing before she answers, as customers read it. */
  notes: string[];
  message: string;
  choices?: Choice[];
}
