import { hash } from './hash';

/** Numbers from 0 up to 1, always the same ones for the same text. */
export function chances(text: string): () => number {
  let drawn = 0;
  return () => hash(`${text} ${drawn++}`) / 2 ** 32;
}
