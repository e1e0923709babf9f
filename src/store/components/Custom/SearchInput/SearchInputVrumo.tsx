import { useStyles } from '@/framework/styles/useStyles';

import { ExpressSearch } from './ExpressSearch';
import { SearchBar } from './SearchBar';
import type { SearchInputNode } from './SearchInputNode';
import { useSearchMode } from './useSearchMode';

/** The express store's search: a bar like the main store's, whose screen shows products while one types. */
export function SearchInputVrumo({ props }: SearchInputNode) {
  const sheet = useStyles(props.style);
  const [mode, setMode] = useSearchMode();

  return (
    <>
      <SearchBar {...props} store="express" sheet={sheet} onPress={() => setMode('open')} />
      {mode !== 'closed' && (
        <ExpressSearch sheet={sheet} mode={mode} setMode={setMode} redirectTo={props.redirectTo} />
      )}
    </>
  );
}
