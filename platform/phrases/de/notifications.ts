/**
 * Short descriptions of what happened, written in lower case because they are not full sentences.
 * Several need the person's name in front: "Anna" plus notification_like reads "Anna gefällt dein
 * Beitrag", where the name is a dative, so the verb cannot simply be swapped.
 */
export const notifications = {
  notification_chat: 'neue Nachricht',
  notification_following_post: 'hat einen Beitrag geändert',
  notification_following_user: 'neuer Beitrag von jemandem, dem du folgst',
  notification_like: 'gefällt dein Beitrag',
  notification_mentioned: 'erwähnt dich',
  notification_private_message: 'privater Beitrag für dich',
  notification_replied_to_comment: 'antwortet auf deinen Kommentar',
  notification_replied_to_post: 'neuer Kommentar',
  notification_subscribed_folder: 'neuer Beitrag in einem Ordner, dem du folgst',
  notification_subscribed_loop: 'neuer Beitrag in einem Raum, dem du folgst',
  notification_targeted: 'bitte lies diesen Beitrag',
  notification_task_assigned: 'neue Aufgabe für dich',
};
