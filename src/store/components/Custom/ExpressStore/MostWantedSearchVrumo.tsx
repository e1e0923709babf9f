import { useEffect, useEffectEvent } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { isEqual } from '@/framework/utilities/isEqual';

interface MostWantedSearchNode extends BlockNode {
  props?: { terms?: string[] };
}

/** Tells the search of the express store what it proposes before anything is typed. */
export function MostWantedSearchVrumo({ props }: MostWantedSearchNode) {
  const { StateMachine } = useCommons();
  const tell = useEffectEvent(() => {
    const suggestionsVrumo = props?.terms;
    const known = StateMachine.getData('topSearches')?.context.suggestionsVrumo;
    if (known?.length && isEqual(known, suggestionsVrumo)) return;
    StateMachine.send('topSearches', 'SET_SUGGESTIONS_VRUMO', { suggestionsVrumo });
  });
  useEffect(() => tell(), []);
  return null;
}
