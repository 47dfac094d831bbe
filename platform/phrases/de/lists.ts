/**
 * Loading, empty and refresh texts shared by lists.
 */
export const lists = {
  loading_more: 'Weitere werden geladen …',
  no_results: 'Hier ist noch nichts',
  no_results_found: 'Keine Treffer',
  pull_to_refresh: 'Zum Aktualisieren ziehen',
};
