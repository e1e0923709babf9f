import { ScrollView } from 'react-native';

import { systemName } from '@/device/platform';
import { windowSize } from '@/device/window';
import { useCommons } from '@/framework/commerce/useCommons';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { useIsExpress } from '@/state/store/useIsExpress';

import type { SearchInputNode } from './SearchInputNode';
import { type OpenSearch, SearchPanel } from './SearchPanel';
import { listPath, MachineConfig } from './searchTerms';
import { SuggestedProducts } from './SuggestedProducts';
import { TermLists } from './TermLists';
import { useOpenSearch } from './useOpenSearch';
import { useSuggestions } from './useSuggestions';

type MainSearchProps = OpenSearch & Pick<SearchInputNode['props'], 'redirectTo' | 'setData'>;

/** Suggests products for what is typed, and the terms that the customer or many others searched for. */
export function MainSearch({ redirectTo, setData, ...panel }: MainSearchProps) {
  const { sheet, setMode } = panel;
  const { StateMachine } = useCommons();
  const openSearch = useOpenSearch();
  const isExpress = useIsExpress();
  const { term, type, products, isLoading } = useSuggestions();

  function openList(text: string) {
    const path = listPath(redirectTo, text);
    // Some bars name the express store's list themselves.
    openSearch(isExpress && !path.startsWith('/vrumo/') ? `/vrumo${path}` : path);
  }

  /**
   * Opens the list of a term. With `fromProductCard` a suggested product has opened its own page, and its name only
   * counts as a search.
   */
  function submitSearch(text: string, fromProductCard = false) {
    const searched = text || term;
    setData?.([]);
    logMarketingEvent('af_search', { af_search_string: searched });
    if (!fromProductCard) openList(searched);
    setMode('closed');
    if (searched.trim()) {
      StateMachine.send(MachineConfig.machineName, 'SEARCH_RECENT', { searchRecent: searched });
    }
  }

  function onSubmitRecentSearches(text: string) {
    setData?.([]);
    openList(text);
    setMode('closed');
  }

  return (
    <SearchPanel
      {...panel}
      term={term}
      onType={type}
      onSubmit={(text) => submitSearch(text)}
      onScan={() => logMarketingEvent('af_open_scanner')}
    >
      <ScrollView
        // Longer than the screen, so that a drag puts the keyboard away whatever it shows.
        contentContainerStyle={{
          minHeight: windowSize().height + (systemName === 'ios' ? 0 : 50),
        }}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      >
        <SuggestedProducts
          sheet={sheet}
          products={products}
          isLoading={isLoading}
          onSubmit={submitSearch}
        />
        <TermLists
          sheet={sheet}
          hasProducts={products.length > 0}
          onSubmitRecentSearches={onSubmitRecentSearches}
        />
      </ScrollView>
    </SearchPanel>
  );
}
