import { useIsFocused } from '@react-navigation/native';
import { startTransition, useEffect, useState } from 'react';

import type { BlockNode } from '@/framework/documents';
import { useHasBeenSeen } from '@/framework/screens/FirstSight';

import { ChatComponent, type NuaChatProps } from './ChatComponent';

interface NuaChatNode extends BlockNode {
  props?: NuaChatProps & BlockNode['props'];
}

/** How long the assistant waits: the screen's own requests go first, also on a slow phone. */
const pause = 1500;

/** The shopping assistant on a screen that customers look at. Each time that they come back she begins anew. */
export function NUA_Chat({ props }: NuaChatNode) {
  const isFocused = useIsFocused();
  const [isCalm, setIsCalm] = useState(false);
  const hasBeenSeen = useHasBeenSeen();
  useEffect(() => {
    if (!hasBeenSeen) return undefined;
    const timer = setTimeout(() => startTransition(() => setIsCalm(true)), pause);
    return () => clearTimeout(timer);
  }, [hasBeenSeen]);
  return isCalm && isFocused && <ChatComponent props={props} />;
}
