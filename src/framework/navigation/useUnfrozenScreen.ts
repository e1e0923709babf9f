import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

/**
 * Has the screen around the component go on however many others cover it. A phone freezes all but the uppermost two:
 * they neither draw what is new nor follow it.
 */
export function useUnfrozenScreen(): void {
  const screen = use(NavigationContext);
  useEffect(() => {
    for (let each = screen; each; each = each.getParent()) each.setOptions({ freezeOnBlur: false });
  }, [screen]);
}
