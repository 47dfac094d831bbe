/** Who is notified of a post. */
export const NotificationOption = {
  notifySubscribedToRoom: 'notifySubscribedToRoom',
  notifyRoom: 'notifyRoom',
  doNotNotify: 'doNotNotify',
} as const;
export type NotificationOption = keyof typeof NotificationOption;
