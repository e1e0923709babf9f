import type { Sheet } from '../documents';

/** The sheet of that name with this system's variants merged in; an empty one when there is none. */
export declare function useStyles(name?: string): Sheet;
