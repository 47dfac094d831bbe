export const commentThread = {
  comments: 'Kommentare',
  comments_turned_off: 'Kommentare sind für diesen Beitrag ausgeschaltet.',
  deleted_comment: 'Dieser Kommentar wurde gelöscht.',
  load_more_replies: 'Weitere Antworten laden',
  load_replies: 'Antworten laden',
  loading_comments: 'Kommentare werden geladen',
};
