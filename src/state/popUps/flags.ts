import { stateMachines } from '@/framework/machines/stateMachines';

const tell = (event: string, isActive: boolean) =>
  stateMachines.send('popUpsManager', event, { isActive });

/** Promotions wait until the update is closed. */
export function putUpdateFirst(isFirst: boolean): void {
  tell('ACTIVE-UPDATE-POPUPS', isFirst);
  tell('ACTIVE-PROMOTIONAL-POPUPS', !isFirst);
}

/** The next promotion waits for another update to be closed. */
export const endPromotion = () => tell('ACTIVE-PROMOTIONAL-POPUPS', false);
