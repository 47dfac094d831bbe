export const lists = {
  framed_content: 'Formatierter Inhalt',
  choice_not_loaded: 'Die aktuelle Auswahl konnte nicht geladen werden.',
  image_not_loaded: 'Dieses Bild konnte nicht geladen werden.',
  loading_more: 'Weitere werden geladen …',
  more_actions: 'Weitere Aktionen',
  no_results: 'Hier ist noch nichts',
  no_results_found: 'Keine Treffer',
  pull_to_refresh: 'Zum Aktualisieren ziehen',
  video_not_playable: 'Dieses Video lässt sich hier nicht abspielen.',
  view_image: 'Bild ansehen',
};
