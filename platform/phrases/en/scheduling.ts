/** Scheduling a post. */
export const scheduling = {
  cancel_scheduled_post: 'Cancel schedule',
  edit_post_schedule: 'Edit schedule',
  publish_later: 'Publish later',
  saving_draft: 'Saving draft…',
  schedule: 'Schedule',
  schedule_post: 'Schedule post',
  scheduling_post: 'Scheduling post…',
  set_custom_time: 'Set custom time',
  schedule_tomorrow_morning: 'Tomorrow morning',
  schedule_tomorrow_afternoon: 'Tomorrow afternoon',
  schedule_monday_morning: 'Monday morning',
  schedule_in_the_past: 'That time has passed. Choose a later one.',
  schedule_uploads_pending: 'Files are still uploading. Schedule the post once they are done.',
};
