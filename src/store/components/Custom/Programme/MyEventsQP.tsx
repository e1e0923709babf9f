import { useState } from 'react';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import type { LoyaltyEvent } from '@/state/loyalty/LoyaltyEvent';
import { useEvents } from '@/state/loyalty/useEvents';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { icons } from '@/store/components/common/Icons/icons';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { useFootRoom } from '@/store/components/common/Layout/useFootRoom';
import { List } from '@/store/components/common/List/List';
import { GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Button, Text } from '@/store/components/common/primitives';
import { ImageOr } from '@/store/components/common/primitives/ImageOr';

import { AvailablePoints } from './AvailablePoints';
import { EmptyScreen } from './EmptyScreen';
import { ForMembers } from './ForMembers';
import { TermsAndConditionsModal } from './TermsAndConditionsModal';

/** The events in which a member can take part with their points. */
export const MyEventsQP = () => (
  <ForMembers what="tus eventos">
    <OwnEvents />
  </ForMembers>
);

function OwnEvents() {
  const sheet = useStyles('qp-events-styles');
  const { reading, events, readAgain } = useEvents();
  const atFoot = useFootRoom();
  const [terms, setTerms] = useState('');
  const [isReading, setIsReading] = useState(false);

  function withoutCards() {
    if (reading === 'running') return <AwaitedEvents sheet={sheet} />;
    if (!events) return <LoadFailure title="No pudimos cargar los eventos" retry={readAgain} />;
    if (events.length > 0) return null;
    return (
      <EmptyScreen
        Drawing={icons.EmptyRaffleIcon}
        title="No hay eventos vigentes"
        description="¡Pronto tendremos nuevos eventos para ti!"
      />
    );
  }
  return (
    <View style={sheet.mainContainer}>
      <List
        data={events?.filter(({ activo }) => activo) ?? []}
        keyExtractor={({ idEventoRedencion }, place) => `${idEventoRedencion} ${place}`}
        estimatedItemSize={400}
        renderItem={({ item }) => (
          <EventCard
            event={item}
            sheet={sheet}
            readTerms={() => {
              setTerms(item.tYC ?? '');
              setIsReading(true);
            }}
          />
        )}
        ListHeaderComponent={<AvailablePoints />}
        ListEmptyComponent={withoutCards()}
        contentContainerStyle={atFoot}
        showsVerticalScrollIndicator={false}
      />
      <TermsAndConditionsModal
        showModal={isReading}
        setShowModal={setIsReading}
        contenuModal={terms}
      />
    </View>
  );
}

interface EventCardProps {
  event: LoyaltyEvent;
  sheet: Sheet;
  readTerms: () => void;
}

const EventCard = ({ event, sheet, readTerms }: EventCardProps) => (
  <View style={sheet.cardContainer}>
    <View style={sheet.cardStyles}>
      <ImageOr src={event.imagenPrin} resizeMode="cover" style={sheet.imageStyles}>
        <icons.MyBenefitsQP width={40} height={40} />
      </ImageOr>
      <Text style={sheet.eventTitle} accessibilityRole="header">
        {event.nombre}
      </Text>
      <Text style={sheet.eventFinalDate}>{event.vigenciaEvento}</Text>
      <DividerLine style="qp-events-styles" />
      <View style={sheet.eventDescriptionContainer}>
        <Text style={sheet.eventDescription}>{event.descripcion}</Text>
      </View>
      <Button
        style={sheet.containerTermsButton}
        accessibilityLabel={`Ver términos y condiciones: ${event.nombre}`}
        onPress={readTerms}
      >
        <Text style={sheet.buttonText}>Ver términos y condiciones</Text>
      </Button>
    </View>
  </View>
);

const AwaitedEvents = ({ sheet }: { sheet: Sheet }) => (
  <GreyShapes>
    {[1, 2].map((card) => (
      <View key={card} style={sheet.cardContainer}>
        <View style={sheet.awaitedCard} />
      </View>
    ))}
  </GreyShapes>
);
