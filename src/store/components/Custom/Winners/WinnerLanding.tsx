import { useHandedOver } from '@/framework/navigation/useHandedOver';
import { eventEnd } from '@/state/loyalty/eventEnd';
import type { WinnersRouteParams } from '@/state/loyalty/openWinners';

import { WinnersPage } from './WinnersPage';

/** The page of an event of the loyalty programme whose winners are known. */
export function WinnerLanding() {
  const event = useHandedOver<WinnersRouteParams>('/know-more-qp');
  if (!event) return null;
  return (
    <WinnersPage
      title={event.titulo}
      subTitle={eventEnd(event.endDate)}
      image={event.image}
      tickets={event.tickets}
      pdf={event.urlPDF}
      rules={{ title: 'Términos y condiciones', text: event.mecanica }}
      iosTop={0.06}
    />
  );
}
