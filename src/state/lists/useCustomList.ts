import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';

import { loadLists } from './customLists';
import { useListHooks } from './useListHooks';

/** What there is to show of the customer's lists. Only the platform's word makes that none. */
type ListsState = 'failure' | 'waiting' | 'empty' | 'filled';

/**
 * All lists of the customer, read whenever the screen comes to the front. `context` is the hook that reads documents.
 */
export function useCustomList(context?: string) {
  const hooks = useListHooks(context);
  const { StateMachine } = useCommons();
  const isFocused = useIsFocused();
  const lists = StateMachine.getData('customList')?.context.lists ?? [];

  const [attempt, setAttempt] = useState(1);
  const [wasRead, setWasRead] = useState(false);
  const [isOutdated, setIsOutdated] = useState(false);
  const read = useEffectEvent(() => loadLists(hooks));
  useEffect(() => {
    if (!isFocused) return;
    let isWanted = true;
    read().then(({ came }) => {
      if (!isWanted) return;
      if (came === 'answer') setWasRead(true);
      else setIsOutdated(true);
    });
    return () => {
      isWanted = false;
      setIsOutdated(false);
    };
  }, [isFocused, attempt]);

  let state: ListsState = 'filled';
  if (lists.length === 0) state = wasRead ? 'empty' : isOutdated ? 'failure' : 'waiting';

  return {
    state,
    /** The newest first. Two can have the same name. */
    lists,
    /** Whether what is shown is what was known before, because something couldn't be read. */
    isOutdated,
    retry: () => setAttempt(attempt + 1),
    /** What the cards of the lists need to read what is in them, as often as the lists are read. */
    cardReading: { hooks, attempt, onFailure: () => setIsOutdated(true) },
  };
}
