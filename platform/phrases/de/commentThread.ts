export const commentThread = {
  comments: 'Kommentare',
  comments_not_loaded: 'Die neuesten Kommentare konnten nicht geladen werden.',
  comments_turned_off: 'Kommentare sind für diesen Beitrag ausgeschaltet.',
  deleted_comment: 'Dieser Kommentar wurde gelöscht.',
  load_more_replies: 'Weitere Antworten laden',
  load_previous_comments: 'Frühere Kommentare laden',
  load_replies: 'Antworten laden',
  loading_comments: 'Kommentare werden geladen',
  more_comments_not_loaded:
    'Die Kommentare konnten nicht geladen werden. Bitte versuche es erneut.',
};
