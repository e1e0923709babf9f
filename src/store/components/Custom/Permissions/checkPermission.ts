/** Whether the customer lets the app show notifications. */
export { notificationsAllowed as checkPermission } from '@/device/notifications';
