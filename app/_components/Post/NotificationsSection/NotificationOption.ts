/** Whom a writer wants the post to notify. */
export const NotificationOption = {
  notifySubscribedToRoom: 'notifySubscribedToRoom',
  notifyRoom: 'notifyRoom',
  doNotNotify: 'doNotNotify',
} as const;
export type NotificationOption = keyof typeof NotificationOption;
