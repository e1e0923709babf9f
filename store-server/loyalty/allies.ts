import { mustBeMember } from '../customers/signedIn';
import type { Call } from '../http/types';
import { pictureAddress } from '../platform/pictureAddress';

const allies: Record<string, [picture: string, title: string, description: string]> = {
  10: [
    'aliado-combustible',
    'Combustible para tu carro o tu moto',
    'Paga con tus puntos en la estación y sigue tu camino. Cada 100 puntos valen $700.',
  ],
  2: [
    'aliado-lubricantes',
    'Cambio de aceite',
    'Tu carro también se merece un descanso: redime desde 500 puntos.',
  ],
  tienda: [
    'aliado-tienda',
    'Un café en el camino',
    'Café, pandebono y lo que se te antoje en las tiendas de las estaciones.',
  ],
};

/** Where else members can pay with their points, by the ids of these places. */
export function presentAllies(call: Call) {
  mustBeMember(call);
  return Object.fromEntries(
    Object.entries(allies).map(([id, [picture, title, description]]) => [
      id,
      { image: pictureAddress(picture, call.url.origin), title, description },
    ]),
  );
}
