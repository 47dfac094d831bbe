export const screenPlugins = {
  accept: 'Akzeptieren',
  all_calendars: 'Alle Kalender',
  app_link_lock: '%{name} für Mitglieder festlegen',
  default_calendar_view: 'Standardansicht des Kalenders',
  feed: 'Feed',
  home_intro_paragraph: '<p>Die neuesten Beiträge stehen im Feed, alle Räume im Menü.</p>',
  main_calendar: 'Hauptkalender',
  my_apps: 'Meine Apps',
  room_calendar: 'Kalender eines Raums',
  room_id: 'Raum-ID',
  terms_and_conditions: 'Nutzungsbedingungen',
  which_cal: 'Welcher Kalender?',
};
