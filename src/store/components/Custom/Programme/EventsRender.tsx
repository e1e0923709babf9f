import { useState } from 'react';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import type { LoyaltyEvent } from '@/state/loyalty/LoyaltyEvent';
import { Button, Text } from '@/store/components/common/primitives';

import { EventPicture } from './EventPicture';
import { EventRows } from './EventRows';
import { TermsAndConditionsModal } from './TermsAndConditionsModal';

interface EventsRenderProps {
  styles: Sheet;
  events?: LoyaltyEvent[];
  openTermsAndCond: boolean;
  setOpenTermsAndCond: (isOpen: boolean) => void;
  loading: boolean;
}

/** The events in which members can take part, each with its terms. */
export function EventsRender({ styles, events, loading, ...modal }: EventsRenderProps) {
  const { openTermsAndCond, setOpenTermsAndCond } = modal;
  const [terms, setTerms] = useState('');
  const open = ({ tYC = '' }: LoyaltyEvent) => {
    setTerms(tYC);
    setOpenTermsAndCond(true);
  };
  return (
    <>
      <EventRows styles={styles} isLoading={loading}>
        {events?.map((event) => (
          <Button
            key={event.idEventoRedencion}
            style={styles.containerEventImage}
            onPress={() => open(event)}
          >
            <EventPicture event={event} style={styles.eventImage} />
            <View style={styles.buttonTermsAndCond}>
              <Text style={styles.textTermsAndCond}>Ver términos y condiciones</Text>
            </View>
          </Button>
        ))}
      </EventRows>
      <TermsAndConditionsModal
        showModal={openTermsAndCond}
        setShowModal={setOpenTermsAndCond}
        contenuModal={terms}
      />
    </>
  );
}
