/** Scheduling a post. */
export const scheduling = {
  cancel_scheduled_post: 'Cancel schedule',
  edit_post_schedule: 'Edit schedule',
  saving_draft: 'Saving draft…',
  schedule: 'Schedule',
  schedule_post: 'Schedule post',
  scheduling_post: 'Scheduling post…',
  set_custom_time: 'Set custom time',
};
