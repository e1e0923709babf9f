import type { Section } from '../Section';

import { blocks } from './blocks';
import { controls } from './controls';
import { fields } from './fields';
import { forms } from './forms';
import { icons } from './icons';
import { lists } from './lists';
import { productCards } from './productCards';
import { scanner } from './scanner';
import { toasts } from './toasts';
import { webPages } from './webPages';

/** By the last part of their address. */
export const sections: Record<string, Section> = {
  blocks,
  controls,
  fields,
  forms,
  icons,
  lists,
  productCards,
  scanner,
  toasts,
  webPages,
};
