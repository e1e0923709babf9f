import { StyleSheet, View } from 'react-native';

import type { RaffleStatus } from '@/state/raffles/RaffleRecord';
import { icons } from '@/store/components/common/Icons/icons';
import { LiveText, Text } from '@/store/components/common/primitives';
import theme from '@/theme';

import { COLORS } from './COLORS';

export const EmptyRaffleScreen = ({ raffleStatus }: { raffleStatus: RaffleStatus }) => (
  <View style={styles.column}>
    <icons.EmptyRaffleIcon />
    <LiveText style={styles.title} accessibilityRole="header">
      No hay sorteos {raffleStatus === 'active' ? 'vigentes' : 'finalizados'}
    </LiveText>
    <Text style={styles.text}>¡Pronto tendremos nuevos sorteos pensados solo para ti!</Text>
  </View>
);

const { fonts, fontSize } = theme;

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  title: {
    fontFamily: fonts.primary.extraBold,
    fontSize: fontSize[3],
    textAlign: 'center',
    color: COLORS.primary,
  },
  text: {
    fontFamily: fonts.primary.medium,
    fontSize: fontSize[3],
    lineHeight: 20,
    textAlign: 'center',
    color: COLORS.darkGrey,
  },
});
