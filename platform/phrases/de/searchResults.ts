/**
 * Searching as you type. keyword_search_no_results ends with "oder die", so a feminine noun has to
 * follow.
 */
export const searchResults = {
  keyword_search_info_text: 'Tippe, um Personen, Räume und Beiträge zu finden.',
  keyword_search_no_results: 'Nichts gefunden. Versuche ein anderes Wort oder die',
  loading_search_results: 'Suche läuft …',
  subscribe_to_search: 'Dieser Suche folgen',
};
