export const searchResults = {
  keyword_search_advanced: 'erweiterte Suche',
  keyword_search_filters: 'mit ihren Filtern',
  keyword_search_info_text: 'Tippe, um Personen, Räume und Beiträge zu finden.',
  keyword_search_no_results: 'Nichts gefunden. Versuche ein anderes Wort oder die',
  keyword_search_open_advanced: 'Erweiterte Suche öffnen',
  loading_search_results: 'Suche läuft …',
  saved_search_name: 'Name der gespeicherten Suche',
  search_failed: 'Die Suche ist fehlgeschlagen.',
  search_no_results: 'Nichts passt zu dieser Suche',
  subscribe_to_search: 'Dieser Suche folgen',
};
