import type { Product } from '../catalog/types';

/** What was said, with the marks that an app reads. */
export interface Line {
  role: 'user' | 'assistant';
  message: string;
}

/** What the assistant remembers of one customer. */
export interface Conversation {
  lines: Line[];
  /** What the last answer chose from: an answer to its question narrows it down. */
  found: Product[];
}

export interface Reply {
  /** What she does meanwhile, as customers read it. */
  notes: string[];
  message: string;
  found?: Product[];
}
