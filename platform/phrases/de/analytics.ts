export const analytics = {
  map_zoom_in: 'Vergrößern',
  map_zoom_out: 'Verkleinern',
  grid_sort: 'Sortieren',
  grid_rows_per_page: 'Zeilen pro Seite:',
  grid_shown_rows: '%{from}–%{to} von %{total}',
  grid_first_page: 'Erste Seite',
  grid_last_page: 'Letzte Seite',
  grid_next_page: 'Nächste Seite',
  grid_previous_page: 'Vorherige Seite',
};
