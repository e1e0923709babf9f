import type { Section } from '../Section';

import { controls } from './controls';
import { forms } from './forms';
import { icons } from './icons';

/** By the last part of their address. */
export const sections: Record<string, Section> = { controls, forms, icons };
