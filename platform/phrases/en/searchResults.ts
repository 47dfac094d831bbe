export const searchResults = {
  keyword_search_advanced: 'Advanced Search',
  keyword_search_filters: 'filters',
  keyword_search_info_text: 'Type to find people, rooms and posts.',
  keyword_search_no_results: 'Nothing found. Try another word, or the',
  keyword_search_open_advanced: 'Open advanced search',
  loading_search_results: 'Searching…',
  saved_search_name: 'Enter name for saved search',
  search_failed: 'The search did not work.',
  search_no_results: 'Nothing matches this search',
  subscribe_to_search: 'Follow this search',
};
