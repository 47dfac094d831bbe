/** Lists, their menus and loading states. */
export const lists = {
  loading_more: 'Loading more…',
  no_results: 'Nothing here yet',
  no_results_found: 'No results found',
  pull_to_refresh: 'Pull to refresh',
};
