/**
 * Calendars, apps and news on a screen. home_intro_paragraph is HTML, so keep its paragraph tags
 * when rewording it.
 */
export const screenPlugins = {
  accept: 'Akzeptieren',
  all_calendars: 'Alle Kalender',
  default_calendar_view: 'Standardansicht des Kalenders',
  feed: 'Neuigkeiten',
  home_intro_paragraph: '<p>Hier findest du die neuesten Beiträge. Alle Räume stehen im Menü.</p>',
  main_calendar: 'Hauptkalender',
  my_apps: 'Meine Apps',
  room_calendar: 'Kalender eines Raums',
  room_id: 'Raum-ID',
  which_cal: 'Welcher Kalender?',
};
