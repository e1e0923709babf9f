import type { ComponentType, ReactNode } from 'react';

import type { SharedComponents, SheetMap, Theme } from '../documents';

export interface StyleguideConfig {
  theme: Theme;
  styles: SheetMap;
  CustomComponents: Record<string, ComponentType<any>>;
  sharedComponents: SharedComponents;
}

export interface StyleguideContextValue extends StyleguideConfig {
  currentTheme: string | undefined;
  setTheme(variant: string): void;
}

export declare function StyleguideProvider(props: {
  config: StyleguideConfig;
  children?: ReactNode;
}): ReactNode;
/** An empty record outside the provider. */
export declare function useStyleguide(): StyleguideContextValue;
