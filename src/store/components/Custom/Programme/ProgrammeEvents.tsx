import { useState } from 'react';
import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { awaitsWinners, hasWinners } from '@/state/loyalty/LoyaltyEvent';
import { useEvents } from '@/state/loyalty/useEvents';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { TabBar } from '@/store/components/common/Layout/TabBar';
import { Text } from '@/store/components/common/primitives';

import { EventsRender } from './EventsRender';
import { WinnersRender } from './WinnersRender';

const tabs = [{ label: 'Eventos' }, { label: 'Ganadores' }];

/** What the programme draws among its members, and who has won. */
export function ProgrammeEvents({ sheet }: { sheet: Sheet }) {
  const { reading, events, readAgain } = useEvents();
  const [tab, setTab] = useState(0);
  const [openTermsAndCond, setOpenTermsAndCond] = useState(false);
  const shared = { styles: sheet, loading: reading === 'running' };

  function draw() {
    if (reading === 'failed') {
      return <LoadFailure title="No pudimos cargar los eventos" retry={readAgain} />;
    }
    if (tab === 1) return <WinnersRender {...shared} winners={events?.filter(hasWinners)} />;
    return (
      <EventsRender
        {...shared}
        events={events?.filter(awaitsWinners)}
        openTermsAndCond={openTermsAndCond}
        setOpenTermsAndCond={setOpenTermsAndCond}
      />
    );
  }
  return (
    <>
      <Text style={sheet.titleEventsQp} accessibilityRole="header">
        Eventos Puntos Norvanta
      </Text>
      <View style={sheet.containerOpions}>
        <TabBar
          items={tabs}
          selected={tab}
          select={setTab}
          indicatorStyle={sheet.containerBorderBottomLine}
          hasShadow={false}
        />
        {draw()}
      </View>
    </>
  );
}
