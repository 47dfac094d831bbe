/**
 * Spoken-style messages for sorting by keyboard. Positions count for people, from one: "Urlaub an
 * Position 2 von 5 aufgenommen."
 */
export const sorting = {
  sort_cancelled: '%{name} wurde nicht verschoben.',
  sort_dropped: '%{name} an Position %{position} von %{total} abgelegt.',
  sort_instructions:
    'Zum Umsortieren die Leertaste drücken, mit den Pfeiltasten verschieben und erneut die Leertaste drücken. Escape bricht ab.',
  sort_moved: '%{name} ist jetzt an Position %{position} von %{total}.',
  sort_picked_up: '%{name} an Position %{position} von %{total} aufgenommen.',
};
