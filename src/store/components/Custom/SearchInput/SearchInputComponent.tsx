import { useEffect, useEffectEvent } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';

import { MainSearch } from './MainSearch';
import { SearchBar } from './SearchBar';
import type { SearchInputNode } from './SearchInputNode';
import { MachineConfig } from './searchTerms';
import { useSearchMode } from './useSearchMode';

/** The main store's search: a bar that opens a screen of its own. */
export function SearchInputComponent({ props }: SearchInputNode) {
  const { style, redirectTo, setData } = props;
  const sheet = useStyles(style);
  const [mode, setMode] = useSearchMode();
  useTopTerms(mode);

  return (
    <>
      <SearchBar {...props} store="main" sheet={sheet} onPress={() => setMode('open')} />
      {mode !== 'closed' && (
        <MainSearch
          sheet={sheet}
          mode={mode}
          setMode={setMode}
          redirectTo={redirectTo}
          setData={setData}
        />
      )}
    </>
  );
}

/**
 * Loads the most searched terms unless they are known, and tries again at each change of the search. The hook
 * also readies the machine for the customer's own terms.
 */
function useTopTerms(mode: string) {
  const { hooks } = useExtension();
  const { StateMachine } = useCommons();
  const load = useEffectEvent(() => {
    const terms = StateMachine.getData(MachineConfig.machineName)?.context.suggestions;
    if (!terms?.length) hooks?.useTopSearches?.({ hooks });
  });
  useEffect(() => load(), [mode]);
}
