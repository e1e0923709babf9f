import { StyleSheet, TouchableOpacity } from 'react-native';

import { windowSize } from '@/device/window';
import type { Sheet } from '@/framework/documents';
import type { MegaMenuEntry } from '@/state/machines/cmsManager/types';
import { Text } from '@/store/components/common/primitives';
import { texts } from '@/theme/looks';

import { CategoryPicture } from './CategoryPicture';

interface CardCategoriesProps {
  item: MegaMenuEntry;
  onToggle: (item: MegaMenuEntry) => void;
  style: Sheet;
}

/** The picture and the name of a department or of a category. */
export function CardCategories({ item, onToggle, style: sheet }: CardCategoriesProps) {
  const { image, name } = item;
  const isSmall = windowSize().width <= 400;
  // On two lines a single long word would be broken anywhere.
  const lines = name?.trim().includes(' ') ? 2 : 1;
  return (
    <TouchableOpacity
      style={[styles.card, isSmall ? sheet.containerSmallCard : sheet.containerCard]}
      accessibilityRole="button"
      accessibilityLabel={name}
      onPress={() => onToggle(item)}
    >
      <CategoryPicture src={image} width={50} height={70} style={sheet.image} />
      <Text
        style={[styles.name, sheet.textCard]}
        numberOfLines={lines}
        // On a small phone the longest words fit up to here.
        maxFontSizeMultiplier={1.05}
      >
        {name}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, alignItems: 'center' },
  name: { ...texts.body, textAlign: 'center' },
});
