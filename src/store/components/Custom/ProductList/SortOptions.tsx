import { StyleSheet, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Icons, Text } from '@/store/components/common/primitives';
import { colours, texts, touchSize } from '@/theme/looks';

import type { SortOption } from './types';

interface SortOptionsProps {
  options: SortOption[];
  chosen?: number;
  /** The list's sheet. */
  style?: string;
  onChoose: (index: number) => void;
  onClose: () => void;
}

export function SortOptions({ options, chosen, style, onChoose, onClose }: SortOptionsProps) {
  const sheet = useStyles(style);
  return (
    <>
      <View style={styles.head}>
        <View>
          <Text style={texts.sectionTitle} accessibilityRole="header">
            Organizar por
          </Text>
          <Text style={texts.secondary}>Selecciona una opción</Text>
        </View>
        <Button style={styles.close} accessibilityLabel="Cerrar" onPress={onClose}>
          <icons.ExitIcon color={colours.quiet} />
        </Button>
      </View>
      <View accessibilityRole="radiogroup" accessibilityLabel="Organizar por">
        {options.map(({ name }, index) => {
          const isChosen = index === chosen;
          return (
            <Button
              key={name}
              style={styles.option}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(index)}
            >
              <Text
                style={
                  isChosen
                    ? [styles.chosen, sheet.nameOptionSelected]
                    : [texts.body, sheet.nameOptionActionSheet]
                }
              >
                {name}
              </Text>
              {isChosen && <Icons.Check stroke={colours.choice} />}
            </Button>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 8 },
  close: {
    width: touchSize,
    height: touchSize,
    margin: -10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  option: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  chosen: { ...texts.strong, color: colours.choice },
});
