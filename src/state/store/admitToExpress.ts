import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { linkTo } from '@/framework/navigation/linkTo';
import { stateMachines } from '@/framework/machines/stateMachines';
import * as topToasts from '@/framework/toasts/topToasts';

import { chosenAddress } from '../address/chosenAddress';
import { expressStore } from './activeSalesChannel';
import { isExpressOpen, nextOpening } from './openingHours';

const content = () => useCmsConfigStore.getState().context;

/** Whether the content team has the express store sell to who is in it. Only a clear no counts. */
const isExpressOn = (): boolean => content()?.configVrumo?.availableVrumoCMS !== false;

/** Whether the content team has the express store let in customers who shop elsewhere. */
export const isExpressOffered = (): boolean =>
  isExpressOn() && content()?.availableVrumoCMS !== false;

/** Whether the express store sells now, where it delivers. */
export const isExpressSelling = (): boolean => isExpressOffered() && isExpressOpen();

/** Whether the platform has said how the express store sells. */
export const isExpressKnown = (): boolean => !!expressStore()?.sc;

/** Whether the platform has said that the express store comes to the customer's address. */
export const isInCoverage = (machines = stateMachines): boolean =>
  machines.getData('settingsStore')?.context.availableVrumo === true;

export type Obstacle = 'off' | 'unknown' | 'noAddress' | 'uncovered' | 'closed';

const openNow = (): Obstacle | undefined => (isExpressOpen() ? undefined : 'closed');

function findObstacle(): Obstacle | undefined {
  if (!isExpressOffered()) return 'off';
  if (!isExpressKnown()) return 'unknown';
  if (!isInCoverage()) return chosenAddress() ? 'uncovered' : 'noAddress';
  return openNow();
}

/**
 * Whether the customer can enter the express store at this moment. If not, they are told why. `onChoose` is called when
 * they go from there to choose an address.
 */
export function admitToExpress(onChoose?: () => void): boolean {
  const obstacle = findObstacle();
  if (obstacle) tellObstacle(obstacle, { onChoose });
  return !obstacle;
}

/**
 * Tells the customer why they can't be in the express store. A tap on the notice leads to where something can be done
 * about it. `hasLeft` says that they were there, and have been brought to the main store.
 */
export function tellObstacle(
  obstacle: Obstacle,
  { hasLeft = false, onChoose }: { hasLeft?: boolean; onChoose?: () => void } = {},
): void {
  const opening = nextOpening();
  const farewell = hasLeft ? ' Te llevamos a Norvanta con un carrito nuevo.' : '';
  const chooseAddress = () => {
    onChoose?.();
    linkTo('/geo/address');
  };
  const notices = {
    off: [`La tienda Vrumo no está disponible ahora.${farewell}`],
    unknown: ['No pudimos abrir la tienda Vrumo. Intenta de nuevo.'],
    noAddress: ['Toca aquí y elige tu dirección para saber si Vrumo llega allí.', chooseAddress],
    uncovered: [
      hasLeft
        ? `Vrumo ya no llega a tu dirección.${farewell}`
        : 'Vrumo todavía no llega a tu dirección. Toca aquí para cambiarla.',
      chooseAddress,
    ],
    closed: [`La tienda Vrumo está cerrada.${farewell || (opening ? ` Abre ${opening}` : '')}`],
  } as const;
  const [text, onPress] = notices[obstacle];
  topToasts.refuse(text, { visibilityTime: 5000, onPress });
}

/** Why the express store sells to nobody now, not even to who is in it. */
export const reasonToClose = (): Obstacle | undefined => (isExpressOn() ? openNow() : 'off');
