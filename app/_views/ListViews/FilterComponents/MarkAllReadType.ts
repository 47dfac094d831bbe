/** Which list "mark all read" applies to. */
export const MarkAllReadType = {
  home: 'home',
  room: 'room',
  notifications: 'notifications',
} as const;
export type MarkAllReadType = keyof typeof MarkAllReadType;
