import { linkTo } from './linkTo';

/** Opens the screen that an app path names. A path that no route takes is logged and changes nothing. */
export const useLinkTo = (): ((path: string) => void) => linkTo;
