import { useMemo, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { logFailure } from '@/framework/requests/logFailure';
import { useRenewedReading } from '@/framework/requests/useRenewedReading';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { raffleStatus, type RaffleStatus } from '@/state/raffles/RaffleRecord';
import { loadRaffles } from '@/state/raffles/loadRaffles';
import { useRetryOnline } from '@/store/components/common/Failure/useRetryOnline';
import { grey, GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Button, LiveText, Text } from '@/store/components/common/primitives';
import theme from '@/theme';
import { mainButton, mainButtonText } from '@/theme/looks';

import { ForMembers } from '../Programme/ForMembers';
import { COLORS } from './COLORS';
import { RaffleList } from './RaffleList';
import { TabBar } from './TabBar';

const tabs = [
  { key: 'active', title: 'Vigentes' },
  { key: 'finished', title: 'Finalizados' },
] as const;

/** The raffles of the loyalty programme. */
export const RaffleScreen = () => (
  <ForMembers what="tus sorteos">
    <Raffles />
  </ForMembers>
);

function Raffles() {
  const { hooks } = useExtension();
  const read = () => logFailure('Error al cargar los sorteos:', loadRaffles(hooks));
  const { reading, answer, readAgain } = useRenewedReading(read);
  const [selectedTab, setSelectedTab] = useState<RaffleStatus>('active');
  const raffles = useMemo(
    () => answer?.raffles.filter((raffle) => raffleStatus(raffle) === selectedTab),
    [answer, selectedTab],
  );

  if (reading === 'failed') return <Failure retry={readAgain} />;
  return (
    <View style={styles.screen}>
      <TabBar tabs={tabs} selectedTab={selectedTab} onTabPress={setSelectedTab} />
      {selectedTab === 'active' && <Points isKnown={!!answer} points={answer?.points} />}
      {raffles ? (
        <RaffleList
          // Each tab begins at its top.
          key={selectedTab}
          raffles={raffles}
          points={answer?.points}
          raffleStatus={selectedTab}
        />
      ) : (
        <AwaitedRaffles />
      )}
    </View>
  );
}

const Points = ({ isKnown, points }: { isKnown: boolean; points?: number }) => (
  <View style={[styles.pill, !isKnown && styles.awaitedPill]}>
    {isKnown && (
      <Text style={styles.points}>
        {points}
        <Text style={styles.pointsLabel}> Puntos disponibles</Text>
      </Text>
    )}
  </View>
);

const AwaitedRaffles = () => (
  <View style={styles.awaited}>
    <GreyShapes style={styles.awaitedCards}>
      {[1, 2, 3].map((card) => (
        <View key={card} style={[grey, styles.awaitedCard]} />
      ))}
    </GreyShapes>
    <View style={styles.waiting}>
      <ActivityIndicator size="large" color={COLORS.primary} accessibilityLabel="Cargando" />
      <Text style={styles.message}>Cargando Sorteos...</Text>
    </View>
  </View>
);

function Failure({ retry }: { retry: () => void }) {
  useRetryOnline(retry);
  return (
    <View style={[styles.screen, styles.failure]}>
      <LiveText style={[styles.message, styles.error]}>
        Se produjo un error al cargar los sorteos. Intentalo mas tarde.
      </LiveText>
      <Button style={mainButton} onPress={retry}>
        <Text style={mainButtonText}>Volver a intentar</Text>
      </Button>
    </View>
  );
}

const { fonts, fontSize } = theme;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  pill: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 210,
    minHeight: 42,
    marginTop: 16,
    paddingHorizontal: 16,
    borderRadius: 21,
    backgroundColor: COLORS.red,
  },
  awaitedPill: { backgroundColor: grey.backgroundColor },
  points: { fontFamily: fonts.primary.extraBold, fontSize: fontSize[3], color: COLORS.white },
  pointsLabel: { fontFamily: fonts.primary.bold, fontSize: fontSize[2] },
  awaited: { flex: 1, overflow: 'hidden' },
  awaitedCards: { gap: 16, padding: 16 },
  awaitedCard: { height: 164 },
  waiting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
  message: {
    fontFamily: fonts.primary.medium,
    fontSize: fontSize[4],
    lineHeight: 24,
    textAlign: 'center',
    color: COLORS.darkGrey,
  },
  failure: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  error: { color: COLORS.red },
});
