/** Removes "/members/<id>" from a path. The id must be a whole segment: 4 doesn't match 42. */
export const pathWithoutMember = (path: string, id: number) =>
  path.replace(new RegExp(`/members/${id}(?=/|$)`), '');
