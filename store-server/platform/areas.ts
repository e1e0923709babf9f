import type { Area } from './area';
import { catalog } from './catalog';
import { checkout } from './checkout';
import { framework } from './framework';
import { sessions } from './sessions';

export const areas: Area[] = [catalog, checkout, framework, sessions];
