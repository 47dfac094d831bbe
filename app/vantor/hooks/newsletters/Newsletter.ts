import type { newsletterDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';

export interface NewsletterSettings {
  /** Formatted as "hh:mm A". */
  time: string;
  timeZone: string;
  /** "MO" to "SU". */
  dayOfWeek: string;
  frequency: string;
  includeAttachments?: boolean;
}

/** A digest of some rooms' posts, which the server mails on a schedule. */
export interface Newsletter extends Omit<newsletterDetailsFieldsFragment, 'settings'> {
  settings: NewsletterSettings;
}
