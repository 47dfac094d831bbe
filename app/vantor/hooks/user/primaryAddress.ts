/** The server sends all of a member's addresses as one text, the primary one first. */
export const primaryAddress = (member: { email?: string | null } | null | undefined) =>
  member?.email?.split(',')[0] ?? '';
