/*
 * Draws arrows as single lines; two of them share a path and differ only in their own colour.
 */
import { lined } from './inked';

const left = 'M20 12H4M10.5 5.5 4 12l6.5 6.5';

export const arrows = {
  ArrowBack: lined(left),
  ArrowDownAddress: lined('M5.5 9l6.5 6.5L18.5 9', '#005CA9'),
  BackIcon: lined(left, '#fff'),
  BackIconLeft: lined('M15 5.5 8.5 12l6.5 6.5'),
  IconArrowRight: lined('M4 12h16M13.5 5.5 20 12l-6.5 6.5'),
};
