import { stateMachines } from '@/framework/machines/stateMachines';

const tell = (event: string, isActive: boolean) =>
  stateMachines.send('popUpsManager', event, { isActive });

/** Has promotions wait until the update is closed. */
export function putUpdateFirst(isFirst: boolean): void {
  tell('ACTIVE-UPDATE-POPUPS', isFirst);
  tell('ACTIVE-PROMOTIONAL-POPUPS', !isFirst);
}

/** Has the next promotion wait until another update is closed. */
export const endPromotion = () => tell('ACTIVE-PROMOTIONAL-POPUPS', false);
