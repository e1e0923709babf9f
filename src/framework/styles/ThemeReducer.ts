import type { Theme } from '../documents';

import { createTheme } from './createTheme';

export interface ThemeState {
  /** Name of the palette's variant. */
  currentTheme: string | undefined;
  theme: Theme;
}

interface ThemeAction {
  type: 'SET_THEME';
  payload: string;
}

/** Changes the theme. Throws when the changed one isn't valid. */
export function ThemeReducer(state: ThemeState, action: ThemeAction): ThemeState {
  if (action.type !== 'SET_THEME') return state;
  const { theme } = state;
  return {
    currentTheme: action.payload,
    theme: createTheme({ ...theme, palette: { ...theme.palette, type: action.payload } }),
  };
}
