import type { Section } from '../Section';

import { controls } from './controls';
import { fields } from './fields';
import { forms } from './forms';
import { icons } from './icons';

/** By the last part of their address. */
export const sections: Record<string, Section> = { controls, fields, forms, icons };
