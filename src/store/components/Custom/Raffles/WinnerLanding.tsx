import { useHandedOver } from '@/framework/navigation/useHandedOver';
import { getDataRange } from '@/state/raffles/getDataRange';
import type { RaffleRouteParams } from '@/state/raffles/openRaffle';

import { WinnersPage } from '../Winners/WinnersPage';

/** A raffle that is over. */
export function WinnerLanding() {
  const raffle = useHandedOver<RaffleRouteParams>('/my-raffles');
  if (!raffle) return null;
  const { initialDate, finalDate, status } = raffle;
  return (
    <WinnersPage
      title={raffle.title}
      subTitle={getDataRange(initialDate, finalDate, status)}
      image={raffle.detailImageUrl}
      tickets={raffle.tickets}
      pdf={raffle.pdfUrl}
      rules={{ title: 'Mecánica del sorteo', text: raffle.mechanics }}
      iosTop={0.08}
    />
  );
}
