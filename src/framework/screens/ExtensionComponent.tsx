import type { ReactNode } from 'react';

import type { RouteEntry } from '../documents';

export interface ExtensionComponentProps {
  navigation: { setOptions(options: object): void };
  route: { key?: string; name: string; params?: any };
  screenProps: RouteEntry;
}

/** Every screen of the app: the block of its route, drawn through the registry. */
export declare function ExtensionComponent(props: ExtensionComponentProps): ReactNode;
