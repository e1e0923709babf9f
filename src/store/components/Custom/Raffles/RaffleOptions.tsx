import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatNumber } from '@/framework/utilities/formatNumber';
import type { RaffleRedemption } from '@/state/raffles/RaffleRecord';
import { Button, Text } from '@/store/components/common/primitives';
import theme from '@/theme';
import { colours, corners, texts } from '@/theme/looks';

import { COLORS } from './COLORS';

/** For how many points a member gets how many tickets of a raffle. One of them can be chosen. */
export function RaffleOptions({ redemption }: { redemption: RaffleRedemption[] }) {
  const [selected, setSelected] = useState<number>();
  return (
    <View style={styles.options} accessibilityRole="radiogroup" accessibilityLabel="Boletas">
      {redemption.map(({ puntos_por_boleta, max_boletas }, place) => (
        <RaffleOption
          key={place}
          points={formatNumber(puntos_por_boleta)}
          tickets={max_boletas}
          isSelected={place === selected}
          onPress={() => setSelected(place)}
        />
      ))}
    </View>
  );
}

interface RaffleOptionProps {
  points: string;
  tickets: number;
  isSelected: boolean;
  onPress: () => void;
}

const RaffleOption = ({ points, tickets, isSelected, onPress }: RaffleOptionProps) => (
  <Button
    style={styles.option}
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={onPress}
  >
    <View style={[styles.ring, isSelected && styles.selectedRing]}>
      {isSelected && <View style={styles.dot} />}
    </View>
    <Text style={[styles.text, isSelected && styles.selectedText]}>
      {points} puntos por {tickets} boletas
    </Text>
  </Button>
);

const blue = '#015CA9';

const styles = StyleSheet.create({
  options: { gap: 8 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: corners.card,
    backgroundColor: COLORS.lightGrey,
  },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderWidth: 2,
    borderRadius: 9,
    borderColor: '#DEDEDE',
    backgroundColor: colours.ground,
  },
  selectedRing: { borderColor: blue },
  dot: { width: 9, height: 9, borderRadius: 4.5, backgroundColor: blue },
  text: { ...texts.body, flexShrink: 1 },
  selectedText: { fontFamily: theme.fonts.primary.extraBold },
});
