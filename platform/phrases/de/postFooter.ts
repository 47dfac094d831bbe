export const postFooter = {
  comment: 'Kommentieren',
  failed_to_fetch: 'Fehler: Laden fehlgeschlagen',
  likes: 'Likes',
  list_loading: 'Wird geladen …',
  no_one: 'Niemand',
  notify_all_unread_users: 'Ans Lesen erinnern',
  unread_members_notified: 'Alle, die noch nicht gelesen haben, wurden benachrichtigt',
  views: 'Aufrufe',
  views_before_last_edit: 'Aufrufe vor der letzten Änderung',
  views_read: 'Gelesen',
  views_unread: 'Ungelesen',
};
