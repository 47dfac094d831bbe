import type { NewsletterJobStatus } from '../generated/resolvers';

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

export interface Newsletter {
  id: number;
  settings: NewsletterSettings;
  htmlBodyDesignTemplate: unknown;
  subjectText: string;
  status: 'active' | 'deleted';
  roomIds: number[];
  /** The last post that existed at the latest sending, by `publishedAs`. */
  sentUpTo: number;
}

export interface NewsletterJob {
  id: number;
  newsletterId: number;
  /** The rooms whose posts it holds, which may have left the newsletter since. */
  roomIds: number[];
  status: NewsletterJobStatus;
  scheduledAt: number;
  updatedAt: number;
  emails: string[];
  htmlBody: string | null;
  subjectText: string;
}
