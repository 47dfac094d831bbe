/** The entries whose id is not in `ids`. Keeps a person from being both owner and member. */
export const cleanSearchEntities = <Entry extends { id: string }>(
  entries: readonly Entry[],
  ids: readonly string[],
) => entries.filter(({ id }) => !ids.includes(id));
