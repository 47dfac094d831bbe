/** The event calendar and a room's calendar feed. */
export const calendar = {
  calendar: 'Calendar',
  click_here: 'click here',
  day: 'Day',
  download_ics: 'Download .ics',
  follow_google_calendar_instructions: 'Follow the steps for adding a calendar from a URL.',
  google_calendar: 'Google Calendar',
  google_calendar_access_url: 'When you are asked for the URL, paste this one:',
  list: 'List',
  loading_more_events: 'Loading more events…',
  month: 'Month',
  outlook_apple_calendar: 'Outlook / Apple Calendar',
  please: 'Please',
  sync_room_name_to_google_calendar: 'Sync %{loopName} to Google Calendar',
  to_read_googles_instructions: "to read Google's instructions.",
  unique_id: 'Unique ID',
  week: 'Week',
};
