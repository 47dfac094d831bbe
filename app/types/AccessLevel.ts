/** Who is offered an entry of a chat room's options menu. */
export const AccessLevel = {
  ADMIN: 'admin',
  ALL: 'all',
} as const;

export type AccessLevel = (typeof AccessLevel)[keyof typeof AccessLevel];
