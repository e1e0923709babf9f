import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { formatNumber } from '@/framework/utilities/formatNumber';
import { Loading } from '@/store/components/common/Loading/Loading';
import { Button, LiveText, Text } from '@/store/components/common/primitives';
import { boldLetters, texts } from '@/theme/looks';

import { EmptySearchPicture } from '../ProductList/pictures';
import { PLPVrumoContent } from './PLPVrumoContent';
import { pause } from './searchTerms';

interface ExpressMatchesProps {
  sheet: Sheet;
  /** The term as it is typed: the store is asked about it after a pause. */
  term: string;
  onSubmit: () => void;
}

/** The products for what is typed, and the way to all of them. */
export function ExpressMatches({ sheet, term, onSubmit }: ExpressMatchesProps) {
  const searched = useSettled(term);
  /** The last answer. Its number stands until the next one, also while another term is typed. */
  const [found, setFound] = useState<{ term: string; count?: number }>();
  const count = found?.count ?? 0;
  const isEmpty = found?.count === 0 && found.term === term;
  /** The search for an earlier term is dropped, since its answer would stand under another one. */
  const isGivenUp = searched !== term && searched !== found?.term;

  return (
    <View style={[sheet.matchContainer, styles.rest]}>
      <View style={[sheet.matchSearchTextContainer, styles.title]}>
        <Text style={[texts.body, sheet.matchSearchText, boldLetters]} accessibilityRole="header">
          {'Coincidencias para '}
          <Text style={[sheet.matchSearchTerm, boldLetters]}>{isEmpty ? term : `${term}...`}</Text>
        </Text>
      </View>
      {isGivenUp ? (
        <Loading sizeCircle={50} />
      ) : (
        <PLPVrumoContent
          vrumoTerm={searched}
          setRecordsFilteredVrumo={(count) => setFound({ term: searched, count })}
          nothingFound={isEmpty ? <NoMatches sheet={sheet} /> : <Loading sizeCircle={50} />}
        />
      )}
      {count > 0 && (
        <Button style={[sheet.stickyButtonContainer, styles.button]} onPress={onSubmit}>
          <Text
            style={[sheet.buttonText, boldLetters]}
          >{`Ver los ${formatNumber(count)} productos`}</Text>
        </Button>
      )}
    </View>
  );
}

const NoMatches = ({ sheet }: { sheet: Sheet }) => (
  <View style={sheet.emptySearchContainer}>
    <View style={sheet.emptySearchImageContainer}>
      <EmptySearchPicture />
      <LiveText style={sheet.emptySearchNoResultText}>
        {'No encontramos ningún \n resultado para tu búsqueda'}
      </LiveText>
      <Text style={sheet.emptySearchSuggestion}>
        {'Por favor revisa las palabras e \n intenta nuevamente.'}
      </Text>
    </View>
  </View>
);

/** What is typed, once it has stayed as it is for a moment. */
function useSettled(text: string): string {
  const [settled, setSettled] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), pause);
    return () => clearTimeout(timer);
  }, [text]);
  return settled;
}

const styles = StyleSheet.create({
  rest: { flex: 1, height: 'auto' },
  // As far from the edge as other titles.
  title: { paddingRight: 16, paddingLeft: 11 },
  // Above the keyboard, and never over a product.
  button: { position: 'relative', marginVertical: 8 },
});
