export const scheduling = {
  cancel_scheduled_post: 'Planung aufheben',
  edit_post_schedule: 'Planung ändern',
  publish_later: 'Später veröffentlichen',
  saving_draft: 'Entwurf wird gespeichert …',
  schedule: 'Planen',
  schedule_post: 'Beitrag planen',
  scheduling_post: 'Beitrag wird geplant …',
  set_custom_time: 'Eigene Zeit festlegen',
  schedule_tomorrow_morning: 'Morgen früh',
  schedule_tomorrow_afternoon: 'Morgen Nachmittag',
  schedule_monday_morning: 'Montag früh',
  schedule_in_the_past: 'Dieser Zeitpunkt ist vorbei. Wähle einen späteren.',
  schedule_uploads_pending:
    'Es werden noch Dateien hochgeladen. Danach kannst du den Beitrag planen.',
};
