import type { ReactNode } from 'react';

/** The navigation container with the navigators of the route tree. */
export declare function Render(): ReactNode;
