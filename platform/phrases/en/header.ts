/** Names of the header’s buttons. */
export const header = {
  search: 'Search',
};
