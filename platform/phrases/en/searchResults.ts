export const searchResults = {
  keyword_search_info_text: 'Type to find people, rooms and posts.',
  keyword_search_no_results: 'Nothing found. Try another word, or the',
  loading_search_results: 'Searching…',
  search_failed: 'The search did not work.',
  search_no_results: 'Nothing matches this search',
  subscribe_to_search: 'Follow this search',
};
