import type { InlineAttachment } from 'lib/storedHTML/resolveInlineImage';

export interface NewsletterAttachment extends InlineAttachment {
  name: string;
  /** Embedded in the text, so not listed below it. */
  inline?: boolean | null;
  /** "image" or "video", alone or as the start of a media type. */
  type?: string | null;
  /** Shown as it is. */
  size?: string | number | null;
}

export interface NewsletterAuthor {
  displayName?: string | null;
  alias?: string | null;
  avatarSrc?: string | null;
}

export interface NewsletterPost {
  id: number;
  content: {
    title?: string | null;
    /** The post's text is in `body`, as stored HTML. */
    form?: { body?: { value?: unknown } } | null;
    attachments?: readonly NewsletterAttachment[] | null;
  };
  user: NewsletterAuthor;
}
