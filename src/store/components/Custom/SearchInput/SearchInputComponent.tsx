import { useEffect, useEffectEvent, useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';

import { SearchBar } from './SearchBar';
import type { SearchInputNode } from './SearchInputNode';
import { SearchModal } from './SearchModal';
import { MachineConfig } from './searchTerms';

/** The main store's search: a bar that opens a screen of its own. */
export function SearchInputComponent({ props }: SearchInputNode) {
  const { style, redirectTo, setData } = props;
  const sheet = useStyles(style);
  const [mode, setMode] = useState<'closed' | 'open' | 'scanning'>('closed');
  useTopTerms(mode);

  return (
    <>
      <SearchBar {...props} sheet={sheet} onPress={() => setMode('open')} />
      {mode !== 'closed' && (
        <SearchModal
          sheet={sheet}
          redirectTo={redirectTo}
          setData={setData}
          isScanning={mode === 'scanning'}
          setScanning={(isScanning) => setMode(isScanning ? 'scanning' : 'open')}
          onClose={() => setMode('closed')}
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
