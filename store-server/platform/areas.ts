import type { Area } from './area';
import { catalog } from './catalog';
import { framework } from './framework';

export const areas: Area[] = [catalog, framework];
