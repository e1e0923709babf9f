import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { stateMachines } from '@/framework/machines/stateMachines';

import { expressHours } from './expressHours';

/** The express store sells, comes to the customer and never closes. The machines must run by then. */
export function openExpress(): void {
  const appSettings = { salesChannel: '5', whiteLabels: [], productsLimit: 30 };
  stateMachines.send('settingsStore', 'ADD_SETTINGS', { appSettings });
  stateMachines.send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo: true });
  useCmsConfigStore.setState({ context: expressHours() });
}
