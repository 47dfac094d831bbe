/** Which list "mark all read" empties of news. */
export const MarkAllReadType = {
  home: 'home',
  room: 'room',
  notifications: 'notifications',
} as const;
export type MarkAllReadType = keyof typeof MarkAllReadType;
