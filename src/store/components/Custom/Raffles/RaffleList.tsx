import { StyleSheet, View } from 'react-native';

import type { RaffleRecord, RaffleStatus } from '@/state/raffles/RaffleRecord';
import { useFootRoom } from '@/store/components/common/Layout/useFootRoom';
import { List } from '@/store/components/common/List/List';

import { EmptyRaffleScreen } from './EmptyRaffleScreen';
import { RaffleCard } from './RaffleCard';

interface RaffleListProps {
  raffles: RaffleRecord[];
  points?: number;
  raffleStatus: RaffleStatus;
}

export function RaffleList({ raffles, points, raffleStatus }: RaffleListProps) {
  const content = useFootRoom({ paddingTop: 16 });
  if (raffles.length === 0) return <EmptyRaffleScreen raffleStatus={raffleStatus} />;
  return (
    <List
      data={raffles}
      keyExtractor={({ id }, place) => `${id} ${place}`}
      estimatedItemSize={180}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <RaffleCard raffle={item} points={points} />
        </View>
      )}
      contentContainerStyle={content}
    />
  );
}

// A list measures its rows without their margins.
const styles = StyleSheet.create({ row: { paddingHorizontal: 16, paddingBottom: 16 } });
