/*
 * Runs the search panel of the express store. What is typed is kept here and decides what fills
 * the panel: popular terms as chips while it is short, and matching products once it is long
 * enough. The keyboard's submit, a chip and the button below the matches all end in openList,
 * which opens the list of results and closes the panel.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { fewestLetters } from '@/state/catalog/fewestLetters';
import { Text } from '@/store/components/common/primitives';

import { ChipsItems } from './ChipsItems';
import { ExpressMatches } from './ExpressMatches';
import type { SearchInputNode } from './SearchInputNode';
import { type OpenSearch, SearchPanel } from './SearchPanel';
import { listPath } from './searchTerms';
import { useOpenSearch } from './useOpenSearch';

type ExpressSearchProps = OpenSearch & Pick<SearchInputNode['props'], 'redirectTo'>;

/** Offers what many search for, and from three letters on the products themselves. */
export function ExpressSearch({ redirectTo, ...panel }: ExpressSearchProps) {
  const { sheet, setMode } = panel;
  const { StateMachine } = useCommons();
  const openSearch = useOpenSearch();
  const [term, setTerm] = useState('');
  // Falls back to an empty list while there is no data, and then nothing is drawn below the field.
  const wanted = StateMachine.getData('topSearches')?.context.suggestionsVrumo ?? [];

  // Takes the text as an argument, since a pressed chip isn't the typed term.
  function openList(text: string) {
    openSearch(listPath(redirectTo, text));
    setMode('closed');
  }

  // Text of blanks alone becomes empty, so three spaces don't start a search. Other text is kept
  // untrimmed: "arroz " keeps its space, and the next word can follow.
  return (
    <SearchPanel
      {...panel}
      hasCart
      term={term}
      onType={(text) => setTerm(text.trim() && text)}
      onSubmit={openList}
    >
      {term.length >= fewestLetters ? (
        <ExpressMatches sheet={sheet} term={term} onSubmit={() => openList(term)} />
      ) : (
        wanted.length > 0 && (
          <ScrollView
            style={styles.rest}
            contentContainerStyle={sheet.modalMostWantedContainer}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode="on-drag"
          >
            <Text style={sheet.modalTextMostWanted} accessibilityRole="header">
              Productos más buscados
            </Text>
            <View style={sheet.chipsContainer}>
              {wanted.map((name) => (
                <ChipsItems key={name} name={name} onSubmitRecentSearches={openList} />
              ))}
            </View>
          </ScrollView>
        )
      )}
    </SearchPanel>
  );
}

/**
 * Lets the chips scroll in all the room that is left.
 */
const styles = StyleSheet.create({ rest: { flex: 1 } });
