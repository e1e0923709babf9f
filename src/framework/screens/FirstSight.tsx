import { useIsFocused } from '@react-navigation/native';
import { createContext, type ReactNode, use, useState } from 'react';

const SeenContext = createContext(true);

/** Tells a screen's components when it comes to the front for the first time. */
export function FirstSight({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const [hasBeenSeen, setSeen] = useState(isFocused);
  if (isFocused && !hasBeenSeen) setSeen(true);
  return <SeenContext value={hasBeenSeen}>{children}</SeenContext>;
}

/**
 * False as long as the screen was only drawn ahead. What opens a window, takes what is meant for who looks at the
 * screen, or reports that somebody does, waits for it.
 */
export const useHasBeenSeen = (): boolean => use(SeenContext);
