export interface ActionPress {
  actionId: string;
  notificationId: string;
}
