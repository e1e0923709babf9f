import { showQueuedToast } from '@/framework/toasts/showQueuedToast';
import { toastHost } from '@/framework/toasts/toastHost';

import { TOAST_TYPE_CONFIG } from './TOAST_TYPE_CONFIG';

const toast = { showToast: showQueuedToast, hideToast: toastHost.hide, TOAST_TYPE_CONFIG };

/** The toasts of the whole app, for the root that mounts their host. Those shown here wait for one another. */
export const useToast = () => toast;
