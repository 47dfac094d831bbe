import type {
  CreateNewsletterInput,
  newsletterDetailsFieldsFragment,
} from 'app/vantor/gql/generated/operations';

export interface NewsletterSettings {
  /** Formatted as "hh:mm A". */
  time: string;
  timeZone: string;
  /** "MO" to "SU". */
  dayOfWeek: string;
  /** "daily", "weekly" or "monthly". */
  frequency: string;
  includeAttachments?: boolean;
}

/** A digest of some rooms' posts, which the server mails on a schedule. */
export interface Newsletter
  extends Omit<newsletterDetailsFieldsFragment, 'settings' | 'htmlBodyDesignTemplate'> {
  settings: NewsletterSettings;
  /** A document of the design editor. */
  htmlBodyDesignTemplate: object | null;
}

/** What is saved of a newsletter. */
export interface NewsletterInput extends Omit<CreateNewsletterInput, 'settings'> {
  settings: NewsletterSettings;
}
