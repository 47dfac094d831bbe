/**
 * Planning a post for later, changing or lifting the plan, and saving the draft.
 */
export const scheduling = {
  cancel_scheduled_post: 'Planung aufheben',
  edit_post_schedule: 'Planung ändern',
  saving_draft: 'Entwurf wird gespeichert …',
  schedule: 'Planen',
  schedule_post: 'Beitrag planen',
  scheduling_post: 'Beitrag wird geplant …',
  set_custom_time: 'Eigene Zeit festlegen',
};
