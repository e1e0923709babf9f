import { useIsFocused } from '@react-navigation/native';
import { createContext, Fragment, type ReactNode, use, useState } from 'react';

import { systemName } from '@/device/platform';

const SeenContext = createContext(true);

/** Tells a screen's components when it comes to the front for the first time. */
function Watched({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const [hasBeenSeen, setSeen] = useState(isFocused);
  if (isFocused && !hasBeenSeen) setSeen(true);
  return <SeenContext value={hasBeenSeen}>{children}</SeenContext>;
}

/** Lies around each screen. Only an iPhone's start leaves time to draw one before it is opened. */
export const FirstSight = systemName === 'ios' ? Watched : Fragment;

/**
 * Whether somebody has seen the screen: it may only have been drawn ahead. What opens a window, takes what is meant for
 * who looks at the screen, or reports that somebody does, waits for it.
 */
export const useHasBeenSeen = (): boolean => use(SeenContext);
