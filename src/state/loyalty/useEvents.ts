import { askHookInTime } from '@/framework/requests/askHook';
import { logFailure } from '@/framework/requests/logFailure';
import { readPart } from '@/framework/requests/Reply';
import { useRenewedReading } from '@/framework/requests/useRenewedReading';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { ofShape, type Shape } from '@/framework/utilities/ofShape';

import { checkSignIn } from '../token/checkSignIn';
import type { LoyaltyEvent } from './LoyaltyEvent';

const eventsShape: Shape<LoyaltyEvent[]> = [
  {
    imagenPrin: 'text',
    nombre: 'text',
    vigenciaEvento: 'text',
    descripcion: 'text',
    tYC: 'text',
    pdf: 'text',
    boletaEnEvento: 'number',
  },
];

/** The events of the loyalty programme, in the order in which it tells them. */
export function useEvents() {
  const { hooks } = useExtension();
  const { reading, answer, readAgain } = useRenewedReading(async () => {
    await checkSignIn(hooks);
    const reply = await logFailure(
      'Error al obtener datos:',
      askHookInTime<{ result: LoyaltyEvent[] }>(hooks, 'useGetEventsQP'),
    );
    return readPart(reply, ({ result }) => ofShape(eventsShape, result));
  });
  return { reading, events: answer, readAgain };
}
