/**
 * Texts for keyword search. The one for no results stops in mid-sentence, so what is shown after
 * it must complete it.
 */
export const searchResults = {
  keyword_search_info_text: 'Type to find people, rooms and posts.',
  keyword_search_no_results: 'Nothing found. Try another word, or the',
  loading_search_results: 'Searching…',
  subscribe_to_search: 'Follow this search',
};
