import type { Area } from './area';

/** Who somebody is: passwords, codes by e-mail, and the tokens that prove a sign-in. */
export const identity: Area = {};
