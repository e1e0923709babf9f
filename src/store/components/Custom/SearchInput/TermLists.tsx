/*
 * Lists the most searched terms and the customer's recent ones, both read from the context of the
 * machine that `MachineConfig` names. A list without terms is left out together with its heading.
 * Pressed rows report through `onSubmitRecentSearches`, and the button beside the recent terms
 * sends the machine an event with an empty list.
 */
import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { Sheet } from '@/framework/documents';
import { Button, Text } from '@/store/components/common/primitives';
import { boldLetters, touchSize } from '@/theme/looks';

import { Item, ItemSearch } from './Item';
import { MachineConfig, updateList } from './searchTerms';

interface TermListsProps {
  sheet: Sheet;
  /** Products take the place of the customer's own terms. */
  hasProducts: boolean;
  onSubmitRecentSearches: (term: string) => void;
}

/** What many search for, and what the customer searched for. */
export function TermLists({ sheet, hasProducts, onSubmitRecentSearches }: TermListsProps) {
  const { StateMachine } = useCommons();
  const { machineName, pointer } = MachineConfig;
  // There may be no data for the machine: both lists then fall back to empty ones, and nothing is
  // drawn.
  const context = StateMachine.getData(machineName)?.context;
  const top = context?.suggestions ?? [];
  // `updateList` keeps the first five terms by default, so of eight stored ones the three at the
  // end are not shown. The top terms above are not cut here. Emptying the list when there are
  // products also hides the button that clears it.
  const recent = hasProducts ? [] : updateList(context?.[pointer] ?? []);

  // Props that the rows of both lists share. Each row also has its term as its key, so a term must
  // occur only once within a list.
  const row = { onSubmitRecentSearches, SearchInputStyles: sheet };
  return (
    <>
      {top.length > 0 && (
        <>
          <Text style={sheet.modalTextSubtitle} accessibilityRole="header">
            Los más buscados
          </Text>
          <View style={sheet.modalListStyles}>
            {top.map((term) => (
              <Item key={term} items={term} {...row} />
            ))}
          </View>
        </>
      )}
      {recent.length > 0 && (
        <>
          <View style={sheet.containerTextRecentSearch}>
            <Text style={sheet.modalTextSubtitle} accessibilityRole="header">
              Búsquedas recientes
            </Text>
            <Button
              style={styles.clear}
              accessibilityLabel="Vaciar búsquedas recientes"
              onPress={() =>
                StateMachine.send(machineName, 'CLEAR_SEARCH_RECENT', { [pointer]: [] })
              }
            >
              <Text style={[sheet.textVaciar, boldLetters]}>Vaciar</Text>
            </Button>
          </View>
          <View style={sheet.modalListStyles}>
            {recent.map((term) => (
              <ItemSearch key={term} items={term} {...row} />
            ))}
          </View>
        </>
      )}
    </>
  );
}

/**
 * The minimum height gives the short word a press area of at least `touchSize`.
 */
const styles = StyleSheet.create({ clear: { minHeight: touchSize, justifyContent: 'center' } });
