export const screenPlugins = {
  accept: 'Accept',
  all_calendars: 'All calendars',
  app_link_lock: 'Lock %{name} for members',
  default_calendar_view: 'Default calendar view',
  feed: 'Feed',
  home_intro_paragraph:
    '<p>Catch up on the latest posts in your feed, or choose a room from the menu.</p>',
  main_calendar: 'Main calendar',
  my_apps: 'My apps',
  room_calendar: 'A room’s calendar',
  room_id: 'Room ID',
  terms_and_conditions: 'Terms and conditions',
  which_cal: 'Which calendar?',
};
