/** What a test reaches of the app: each run of the app has all of it anew. */
export { cookieJar } from '@/device/cookies';
export { httpRequest } from '@/device/http';
export { commerceConfig } from '@/framework/config/commerceConfig';
export { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
export { restoreMachines, saveSnapshot } from '@/framework/machines/snapshots';
export { startMachines, stateMachines } from '@/framework/machines/stateMachines';
export { ask } from '@/framework/requests/ask';
export { readJson } from '@/framework/requests/readJson';
export { reconcileCart } from '@/main/reconcileCart';
export { watchSession } from '@/main/watchSession';
export { useCartStore } from '@/state/cart/useCartStore';
export { generateNewCart } from '@/state/checkout/generateNewCart';
export { notePaidCart } from '@/state/checkout/paidCarts';
export { machine } from '@/state/machines/machine';
export { machineActions } from '@/state/machines/machineActions';
export { activeSalesChannel, isExpressActive } from '@/state/store/activeSalesChannel';
export { changeStore } from '@/state/store/changeStore';
export { sessionChannels } from '@/state/session/mendSession';
