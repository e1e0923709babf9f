import { ScrollView, StyleSheet, View } from 'react-native';

import { useHandedOver } from '@/framework/navigation/useHandedOver';
import { formatNumber } from '@/framework/utilities/formatNumber';
import { getDataRange } from '@/state/raffles/getDataRange';
import type { RaffleRouteParams } from '@/state/raffles/openRaffle';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { useFootRoom } from '@/store/components/common/Layout/useFootRoom';
import { Text } from '@/store/components/common/primitives';
import theme from '@/theme';
import { corners } from '@/theme/looks';

import { HeaderCustom } from '../HeaderCustom/HeaderCustom';
import { PrizePicture } from '../Winners/PrizePicture';

/** A raffle that is running: what the customer has in it, and how it goes. */
export function MyRafflesDetails() {
  const raffle = useHandedOver<RaffleRouteParams>('/my-raffles');
  const content = useFootRoom(styles.content);
  if (!raffle) return null;
  return (
    <View style={styles.screen}>
      <HeaderCustom
        props={{
          style: 'header-raffles',
          headerTitle: raffle.title,
          subTitle: getDataRange(raffle.initialDate, raffle.finalDate, raffle.status),
          iconNameLeft: 'BackIcon',
          iconLeftLogicGoBack: true,
        }}
      />
      <ScrollView style={styles.scroll} contentContainerStyle={content}>
        <Header urlImage={raffle.detailImageUrl} />
        <PointsBalance availablePoints={raffle.points} tickets={raffle.tickets} />
        <DividerLine style="divider-raffles-detail-horizontal" />
        <MechanicsRaffles mechanics={raffle.mechanics} />
      </ScrollView>
    </View>
  );
}

const Header = ({ urlImage }: { urlImage: string }) => (
  <PrizePicture src={urlImage} height={120} style={styles.image} />
);

interface PointsBalanceProps {
  availablePoints?: number;
  tickets: number;
}

const PointsBalance = ({ availablePoints, tickets }: PointsBalanceProps) => (
  <View style={styles.balance}>
    <View style={styles.side}>
      <Text style={styles.value}>{tickets}</Text>
      <Text style={styles.label}>Tus boletas</Text>
    </View>
    <DividerLine style="divider-raffles-detail-vertical" />
    <View style={[styles.side, styles.end]}>
      <Text style={[styles.value, styles.points]}>
        {availablePoints !== undefined && formatNumber(availablePoints)}
      </Text>
      <Text style={styles.label}>Puntos disponibles</Text>
    </View>
  </View>
);

const MechanicsRaffles = ({ mechanics }: { mechanics: string }) => (
  <>
    <Text style={styles.heading} accessibilityRole="header">
      Mecánica del sorteo
    </Text>
    <Text style={styles.mechanics}>{mechanics}</Text>
  </>
);

const { fonts, fontSize } = theme;
const quiet = '#595959';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FBFBFB' },
  scroll: { flex: 1 },
  content: { padding: 16 },
  image: { borderRadius: corners.card },
  balance: { flexDirection: 'row', marginTop: 16 },
  side: { flex: 1, gap: 4 },
  end: { alignItems: 'flex-end' },
  value: { fontFamily: fonts.primary.extraBold, fontSize: fontSize[4], color: quiet },
  points: { color: '#005CA9' },
  label: { fontFamily: fonts.primary.medium, fontSize: fontSize[2], color: quiet },
  heading: {
    marginBottom: 8,
    fontFamily: fonts.primary.extraBold,
    fontSize: fontSize[3],
    color: '#015CA9',
  },
  mechanics: {
    fontFamily: fonts.primary.medium,
    fontSize: fontSize[2],
    lineHeight: 18,
    color: quiet,
  },
});
