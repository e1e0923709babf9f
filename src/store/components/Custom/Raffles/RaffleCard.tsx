import { StyleSheet, View } from 'react-native';

import { openRaffle } from '@/state/raffles/openRaffle';
import { type RaffleRecord, raffleStatus } from '@/state/raffles/RaffleRecord';
import { Button, Text } from '@/store/components/common/primitives';
import theme from '@/theme';
import { corners, shadow, touchSize } from '@/theme/looks';

import { PrizePicture } from '../Winners/PrizePicture';
import { COLORS } from './COLORS';

interface RaffleCardProps {
  raffle: RaffleRecord;
  points?: number;
}

export function RaffleCard({ raffle, points }: RaffleCardProps) {
  const { titulo, valido, descripcion, boletas, imagenInternaSorteoMovil } = raffle;
  const isActive = raffleStatus(raffle) === 'active';
  const action = isActive ? 'Ver Detalles' : 'Ver ganadores';
  const handleDetailsPress = () => openRaffle(raffle, points);
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <PrizePicture src={imagenInternaSorteoMovil} height="100%" />
      </View>
      <View style={styles.content}>
        <Text style={styles.title}>{titulo}</Text>
        <Text style={styles.validity}>{valido}</Text>
        <Text style={styles.description}>{descripcion}</Text>
        <Text style={styles.tickets}>
          {isActive ? 'Tienes ' : 'Participaste con '}
          <Text style={isActive && styles.ownTickets}>{boletas} boletas</Text>
        </Text>
        <Button
          style={styles.touch}
          accessibilityLabel={`${action}: ${titulo}`}
          onPress={handleDetailsPress}
        >
          <View style={styles.button}>
            <Text style={styles.buttonText} maxFontSizeMultiplier={1.3}>
              {action}
            </Text>
          </View>
        </Button>
      </View>
    </View>
  );
}

const { fonts, fontSize } = theme;
const small = { fontFamily: fonts.primary.medium, fontSize: fontSize[2], color: COLORS.textLight };

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    borderRadius: corners.card,
    backgroundColor: COLORS.cardBackground,
    boxShadow: shadow,
  },
  picture: {
    width: 110,
    // A lower one would lose the top of its title.
    minHeight: 160,
    // With large letters the card grows. A picture higher than this would lose its sides.
    maxHeight: 190,
    overflow: 'hidden',
    borderTopLeftRadius: corners.card,
    borderBottomLeftRadius: corners.card,
  },
  content: { flex: 1, gap: 4, paddingTop: 12, paddingHorizontal: 12, paddingBottom: 8 },
  title: { fontFamily: fonts.primary.extraBold, fontSize: fontSize[3], color: COLORS.darkGrey },
  validity: { ...small, fontFamily: fonts.primary.semiBold },
  description: small,
  tickets: { ...small, fontFamily: fonts.primary.bold, color: '#454545' },
  ownTickets: { color: COLORS.primary },
  touch: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: touchSize },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 132,
    minHeight: 36,
    borderRadius: 18,
    backgroundColor: COLORS.primary,
  },
  buttonText: { ...small, fontFamily: fonts.primary.bold, color: COLORS.white },
});
