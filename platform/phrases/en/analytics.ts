/** A room's analytics page, the map and the data grid. */
export const analytics = {
  map_zoom_in: 'Zoom in',
  map_zoom_out: 'Zoom out',
  grid_sort: 'Sort',
  grid_rows_per_page: 'Rows per page:',
  grid_shown_rows: '%{from}–%{to} of %{total}',
  grid_first_page: 'First page',
  grid_last_page: 'Last page',
  grid_next_page: 'Next page',
  grid_previous_page: 'Previous page',
};
