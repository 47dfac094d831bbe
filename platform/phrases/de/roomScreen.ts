/*
 * A room's posts and folders, and forwarding e-mail into a folder. The first forwarding text and
 * moved_post_message end in a colon, so the address or the new place must follow directly.
 */
import type { roomScreen as en } from '../en/roomScreen';

/**
 * Must have the same ids as the English table, or the type check fails.
 */
export const roomScreen: typeof en = {
  settings: 'Einstellungen',
  show_all_posts: 'Alle Beiträge anzeigen',
  archived_posts: 'Archivierte Beiträge',
  loading_post: 'Beitrag wird geladen …',
  moved_post_message: 'Dieser Beitrag wurde in einen anderen Raum verschoben. Du findest ihn hier:',
  subscribe_to_folder: 'Diesem Ordner folgen',
  unsubscribe_from_folder: 'Diesem Ordner nicht mehr folgen',
  your_email_for_this_folder: 'Deine E-Mail-Adresse für diesen Ordner',
  help_desk_email_forwarding: 'E-Mail-Weiterleitung des Helpdesks',
  forwarding_address_blurb_first: 'Richte in diesem Postfach eine Weiterleitung ein an:',
  forwarding_address_blurb_second:
    'Jede weitergeleitete Nachricht wird zu einem Ticket in diesem Ordner.',
  copied_to_clipboard: 'In die Zwischenablage kopiert',
};
