import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import type { EventWithWinners } from '@/state/loyalty/LoyaltyEvent';
import { openWinners } from '@/state/loyalty/openWinners';
import { Button, Text } from '@/store/components/common/primitives';

import { EventPicture } from './EventPicture';
import { EventRows } from './EventRows';

interface WinnersRenderProps {
  winners?: EventWithWinners[];
  styles: Sheet;
  loading: boolean;
}

/** The events that are over, each with the way to its winners. */
export const WinnersRender = ({ winners, styles, loading }: WinnersRenderProps) => (
  <EventRows styles={styles} isLoading={loading}>
    {winners?.map((event) => (
      <View key={event.idEventoRedencion} style={styles.containerEventImage}>
        <EventPicture event={event} style={styles.eventImage} />
        <Button
          style={styles.buttonTermsAndCond}
          accessibilityLabel={`Ver ganadores: ${event.nombre}`}
          onPress={() => openWinners(event)}
        >
          <Text style={styles.textTermsAndCond}>Ver ganadores</Text>
        </Button>
      </View>
    ))}
  </EventRows>
);
