export const searchResults = {
  keyword_search_info_text: 'Tippe, um Personen, Räume und Beiträge zu finden.',
  keyword_search_no_results: 'Nichts gefunden. Versuche ein anderes Wort oder',
  loading_search_results: 'Suche läuft…',
  search_failed: 'Die Suche ist fehlgeschlagen.',
  search_no_results: 'Nichts passt zu dieser Suche',
  subscribe_to_search: 'Dieser Suche folgen',
};
