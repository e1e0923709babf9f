/*
 * Hands out the module's one function, so its identity stays the same between renders.
 */
import { linkTo, type LinkTo } from './linkTo';

export const useLinkTo = (): LinkTo => linkTo;
