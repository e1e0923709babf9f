import { type ComponentType, createContext, type ReactNode, use, useMemo, useState } from 'react';

import type { SharedComponents, SheetMap, Theme } from '../documents';

import { ThemeReducer, type ThemeState } from './ThemeReducer';

interface StyleguideConfig {
  theme: Theme;
  styles: SheetMap;
  CustomComponents: Record<string, ComponentType<any>>;
  sharedComponents: SharedComponents;
}

interface StyleguideContextValue extends StyleguideConfig {
  currentTheme: string | undefined;
  /** Changes the palette's variant. Throws when the theme doesn't allow it; nothing changes then. */
  setTheme(variant: string): void;
}

const StyleguideContext = createContext({} as StyleguideContextValue);

/** Offers the theme, the registry and the sheets. */
export function StyleguideProvider(props: { config: StyleguideConfig; children?: ReactNode }) {
  const { theme: firstTheme, styles, CustomComponents, sharedComponents } = props.config;
  const [state, setState] = useState<ThemeState>(() => ({
    currentTheme: firstTheme.palette?.type,
    theme: firstTheme,
  }));
  const value = useMemo(
    () => ({
      ...state,
      setTheme: (payload: string) => setState(ThemeReducer(state, { type: 'SET_THEME', payload })),
      CustomComponents,
      sharedComponents,
      styles,
    }),
    [state, CustomComponents, sharedComponents, styles],
  );
  return <StyleguideContext value={value}>{props.children}</StyleguideContext>;
}

/** The theme, the registry and the sheets; an empty record outside the provider. */
export function useStyleguide() {
  return use(StyleguideContext);
}
