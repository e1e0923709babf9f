import { StyleSheet } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';
import { touchSize } from '@/theme/looks';

interface ItemProps {
  /** The term. */
  items: string;
  onSubmitRecentSearches: (term: string) => void;
  SearchInputStyles: Sheet;
}

/** A term that many search for. */
export function Item({ items, onSubmitRecentSearches, SearchInputStyles: sheet }: ItemProps) {
  return (
    <Button
      accessibilityRole="link"
      style={[sheet.itemContainer, styles.row]}
      onPress={() => onSubmitRecentSearches(items)}
    >
      <icons.SearchIcon color="#797979" width={18} height={18} viewBox="0 0 24 24" />
      <Text style={sheet.textStyles} numberOfLines={1}>
        {items}
      </Text>
    </Button>
  );
}

/** A term that the customer searched for. */
export const ItemSearch = Item;

// The room between the rows belongs to them, so that a thumb finds them.
const styles = StyleSheet.create({ row: { minHeight: touchSize, marginTop: 0 } });
