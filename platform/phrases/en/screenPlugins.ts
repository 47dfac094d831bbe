/**
 * Texts for the feed, calendar and app views. The home introduction carries its own paragraph
 * markup while the others are plain text, so new wording should keep it.
 */
export const screenPlugins = {
  accept: 'Accept',
  all_calendars: 'All calendars',
  default_calendar_view: 'Default calendar view',
  feed: 'Feed',
  home_intro_paragraph:
    '<p>Catch up on the latest posts in your feed, or choose a room from the menu.</p>',
  main_calendar: 'Main calendar',
  my_apps: 'My apps',
  room_calendar: 'A room’s calendar',
  room_id: 'Room ID',
  which_cal: 'Which calendar?',
};
