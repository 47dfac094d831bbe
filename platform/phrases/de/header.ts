/**
 * The name of the search button in the header.
 */
export const header = {
  search: 'Suchen',
};
