/** Whether the customer lets the app show notifications. */
export declare function notificationsAllowed(): Promise<boolean>;
/**
 * Presses on a notification's action while the app is in the background. Must be called once, from
 * the entry file, before anything is drawn.
 */
export declare function onBackgroundAction(
  handler: (press: { actionId: string; notificationId: string }) => Promise<void> | void,
): void;
export declare function cancelNotification(id: string): Promise<void>;
