/**
 * The room or search behind a member's pane: "/rooms/7/members/4" becomes "/rooms/7". The member's
 * own page has nothing behind it, so its path stays.
 */
export const pathWithoutMember = (path: string, id: number) =>
  path.replace(new RegExp(`(?<=.)/members/${id}(?=/|$)`), '');
